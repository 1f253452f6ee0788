namespace Torvane;

/// <summary>Raises the weak enemies of a match towards a health that the ships of its players call for.</summary>
public partial class PVPStartHPController
{
    // By league, the last one for who flies with everything at its best.
    readonly float[] minStartHpByLeagues = [2.5f, 4, 6, 7, 9, 14];

    readonly float[] skins = [0, 0.2f, 0.4f, 0.8f];

    readonly int replaceStartHP;
    readonly float effectiveMultiplier;

    /// <param name="players">The first one is the player himself.</param>
    public PVPStartHPController(IReadOnlyList<PvPPlayerData> players, int leagueIndex, float effectiveMultiplier)
    {
        this.effectiveMultiplier = effectiveMultiplier;
        var others = players.Skip(1).Where(static player => player != null).ToArray();
        if (players[0] is { } me && others.Length > 0)
        {
            var mine = CalcStartPowerRatio(me.shipSkill, me.startLevelBullet);
            replaceStartHP = (int)(others.Average(other => CalcAffectHPRatio(mine, CalcStartPowerRatio(other.shipSkill, other.startLevelBullet)))
                * minStartHpByLeagues[Math.Min(leagueIndex, minStartHpByLeagues.Length - 1)]);
        }
        Log.Info($"[PVPHP] PVPStartHPController: replaceStartHP = {replaceStartHP}, effectiveMultiplier = {effectiveMultiplier}, leagueIndex = {leagueIndex}");
    }

    public float CalcStartPowerRatio(int skin, int level) => Math.Min(5, (level * 0.45f + 1) * (skins[Math.Clamp(skin, 0, skins.Length - 1)] + 1));

    public static float CalcAffectHPRatio(float mine, float theirs) => mine * 0.75f + theirs * 0.25f;

    public int GetReplaceHP() => ItemManager.isPvpFullSkill ? (int)minStartHpByLeagues[^1] : replaceStartHP;

    public int GetEnemyHP(int hp) => effectiveMultiplier > 0 ? hp + (int)(effectiveMultiplier * Math.Max(0, GetReplaceHP() - hp)) : hp;
}
