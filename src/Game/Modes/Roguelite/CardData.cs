using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>The card of a skill. Its texts stand under its name: what it is called, what it does, and what each level adds.</summary>
public readonly record struct CardData(string Key, Picture Icon, RaduvizoZSkill.TYPE type, WEAPON_NAME WeaponName = WEAPON_NAME.NONE)
{
    public string Name => Text(Key);

    public string Description => Key + "_does";

    public string LocalizeDescription => type == RaduvizoZSkill.TYPE.TALENT ? null : Text(Description);

    /// <summary>What the next level brings, by the level that the skill has; null where its description says all.</summary>
    public string GetLocalizeStatDescriptions(int index) => type switch
    {
        RaduvizoZSkill.TYPE.ACTIVE => Text($"{Key}_{index + 1}"),
        RaduvizoZSkill.TYPE.WEAPON => Text("run_weapon_next"),
        _ => null,
    };
}
