namespace Torvane;

/// <summary>How players attack one another.</summary>
public enum PvpAttackType { NONE, Ship, Drone, Wing, Booster }

/// <summary>Brings an attack along, from any file: <c>static PvpAttack F() => new("shield", "txt_attack_shield", level => ...)</c>.</summary>
/// <param name="number">Of the wing, the drone or the ship, from 1; of a booster ten times its type, and its kind.</param>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class AttacksAttribute(PvpAttackType type, int number) : MarkAttribute
{
    public PvpAttackType Type => type;

    public int Number => number;

    /// <summary>The skin of a ship that brings it: 3, 5 or 7.</summary>
    public int Skin { get; init; }
}

/// <summary>An attack that a player can send: what its victim reads and sees first, and what then happens on his field, at a level of 1 to 3.</summary>
public sealed record PvpAttack(string Picture, string Name, Action<int> Act)
{
    const float Loudness = 0.8f;

    static readonly Dictionary<(PvpAttackType, int, int), PvpAttack> known =
        Marked.Methods<AttacksAttribute>().ToDictionary(static found => (found.Mark.Type, found.Mark.Number, found.Mark.Skin),
            static found => (PvpAttack)found.Method.Invoke(null, null));

    /// <summary>Heard as it begins, where nothing of it sounds by itself.</summary>
    public Sound Sound { get; init; }

    public void Strike(int level)
    {
        if (Sound != null)
            SoundManager.instance.PlaySoundFx(Sound, Loudness);
        Act(level);
    }

    /// <summary>Some have several numbers.</summary>
    public static IEnumerable<PvpAttack> All => known.Values;

    /// <summary>One that a trap of this battle plays.</summary>
    internal static PvpAttack By<T>(string picture, string name) where T : Component, IRivalTrap =>
        new(picture, name, static level => TrapManager.instance.Trap<T>().Activate(level));

    /// <summary>Null where there is none, or none yet.</summary>
    public static PvpAttack Of(PvpAttackType type, int number, int skin = 0) => known.GetValueOrDefault((type, number, skin));

    public static PvpAttack OfBooster(BoosterType type, int index) => Of(PvpAttackType.Booster, (int)type * 10 + index);

    public static PvpAttack OfCostume(int costume) => (ShipCostume)costume switch
    {
        ShipCostume.STPATRICK25 => Called("clover-buff"),
        ShipCostume.VALENTINE25 => Called("valentine-arrow"),
        _ => null,
    };

    /// <summary>By its picture, for those of costumes and the like.</summary>
    public static PvpAttack Called(string picture) => known.Values.FirstOrDefault(attack => attack.Picture == picture);

    /// <summary>What a ship does by itself: its skin decides, or else what an expert item has made of it.</summary>
    public static PvpAttack OfShip(int ship, int skin, int expertSkill) => Of(PvpAttackType.Ship, ship, FamilyOf(skin, expertSkill));

    /// <summary>3, 5 or 7, or 0 for a ship that does not attack.</summary>
    public static int FamilyOf(int skin, int expertSkill) => new[] { 3, 5, 7 }.FirstOrDefault(family => skin == family || expertSkill == family);
}
