/*
 * Builds the weapons' cards and figures once from their tuning rows and answers later look-ups
 * from that cache, beside the ship's own attack curve.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>What the weapons lend to all skills, and the strength of the bare ship.</summary>
public class RaduvizoZStatDataSO
{
    /// <summary>
    /// Skips the first name, so that weapon n stands at n - 1, where GetWeaponStats looks.
    /// </summary>
    public readonly WeaponData[] weaponDatas = [.. Enum.GetValues<WEAPON_NAME>().Skip(1).Select(static weapon => new WeaponData(weapon))];
    public readonly ShipData shipData = new();

    public class WeaponData
    {
        /// <summary>Attack, effect hit, speed and area.</summary>
        public const int Figures = 4;

        static readonly string[] statNames = ["run_figure_atk", "run_figure_hit", "run_figure_spd", "run_figure_aoe"];

        readonly float[,] cacheStats = new float[Figures, RaduvizoZSkill.MAX_LEVEL + 1];

        internal WeaponData(WEAPON_NAME weapon)
        {
            // NOVICE_GUN becomes NoviceGun, the key of its row. Read throws where there is no such
            // row.
            var arm = string.Concat(weapon.ToString().Split('_').Select(static word => word[0] + word[1..].ToLowerInvariant()));
            CardData = RaduvizoZSkillSO.Read(arm, RaduvizoZSkill.TYPE.WEAPON).CardData;
            // Only the first and last values of a cell count: 10 and 30 give 20 at level 3.
            var stats = RaduvizoZSkillSO.FiguresOf(arm);
            for (var figure = 0; figure < Figures; figure++)
                for (var level = 0; level <= RaduvizoZSkill.MAX_LEVEL; level++)
                    cacheStats[figure, level] = stats[figure].At(level);
        }

        public CardData CardData { get; }

        public IReadOnlyList<string> StatNames => statNames;

        /// <summary>
        /// Takes the level itself, 0 to 5, not the level less one.
        /// </summary>
        public float GetStats(int index, int level) => cacheStats[index, level];
    }

    public class ShipData
    {
        readonly Curve shipPower = new() { { 1, 20 } };

        public float GetShipATK(int level) => shipPower.At(level);
    }
}
