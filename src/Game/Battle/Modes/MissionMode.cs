/*
 * Adapts the campaign to missions by replacing its level loading, wave names, titles and result
 * dialogs. The drone mission builds on the ship mission and changes these again, with Number
 * feeding the titles of both. With isSpecialMode and isSpecialDrone both set, both classes answer
 * true to IsAsked, so the order in which they are asked matters.
 */
namespace Torvane;

/// <summary>The mission of a ship, with the ship itself or with a skin of it.</summary>
class MissionMode : CampaignMode
{
    public override bool IsAsked => ItemManager.isSpecialMode;

    /// <summary>
    /// Mission 4 reads S4, or SS4 when it is flown with a skin.
    /// </summary>
    protected virtual string Number => (ItemManager.isSpecialSkin ? "SS" : "S") + ItemManager.levelSpecial;

    public override void AddResults(UIGameplay screen) => screen.dialogSpecialResult = ShortResult.Add<UIEndSpecialMode>(screen);

    public override void LoadLevel(GameManager battle) => battle.LoadSpecialLevel();

    protected override bool HasBoss(int level) => false;

    protected override string WaveOf(LevelManager waves, int wave) => $"LevelSpecial{waves.level}-{wave}";

    public override (string, string)? TitleOf(int level, int difficulty) => (Text("txt_mission", Number), Text("txt_ready"));

    /// <summary>
    /// -1 means that no ship comes to help.
    /// </summary>
    public override int BackUpShip(int revives) => -1;
}

/// <summary>The mission of a drone, at one of three difficulties.</summary>
sealed class DroneMissionMode : MissionMode
{
    public override bool IsAsked => ItemManager.isSpecialMode && ItemManager.isSpecialDrone;

    protected override string Number => "D" + ItemManager.levelDroneSpecial;

    public override void AddResults(UIGameplay screen) => screen.dialogSpecialDroneResult = ShortResult.Add<UIEndDroneSpecial>(screen);

    public override void LoadLevel(GameManager battle)
    {
        battle.ShowTraps();
        battle.LoadDroneSpecial();
    }

    /// <summary>
    /// The wave's content comes from the mission's list, which counts from 0 while waves count from
    /// 1.
    /// </summary>
    protected override string WaveOf(LevelManager waves, int wave) => "Level" + waves.levelEvent[wave - 1];

    /// <summary>
    /// The second text names the difficulty, where the ship's mission says ready.
    /// </summary>
    public override (string, string)? TitleOf(int level, int difficulty) => (Text("txt_mission", Number), NameOf(ItemManager.GetPassDroneSpecial(ItemManager.levelDroneSpecial)));

    public override bool DropsDrones => false;

    public override bool TakesExtraLife => false;
}
