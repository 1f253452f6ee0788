namespace Torvane;

/// <summary>
/// Short levels by hand, each with one idea: ten for ships, each once more with a skin of that ship, and ten for drones, in three difficulties.
/// </summary>
static class Missions
{
    public const int Count = 10, DroneModes = 3;

    static readonly int[] all = [.. Enumerable.Range(1, Count)];

    /// <summary>Their numbers are those of the ships and drones that fly them.</summary>
    public static IEnumerable<int> Numbers => all;

    public static int Flown =>
        all.Sum(static number => ItemManager.GetPassLevelSpecial(number) + ItemManager.GetPassSkinSpecial(number) + ItemManager.GetPassDroneSpecial(number));

    public static int All => all.Length * (2 + DroneModes);

    /// <summary>The level of the campaign from which a mission can be flown, and which is as hard.</summary>
    public static int LevelOf(int number, bool isDrone) => LevelFile.Find((isDrone ? "LevelDrone" : "LevelSpecial") + number).Level;

    /// <summary>The last skin of a ship that the player owns, or 0.</summary>
    public static int SkinOf(int ship) => Enumerable.Range(1, 3).LastOrDefault(skin => IsSkinOwned(ship, skin));

    public static bool IsSkinOwned(int ship, int skin) => DecodeData.Get($"{GAMESTATE.SKIN}{ship}{skin}") != 0;

    /// <summary>Prepares the next one that can be flown now and still pays its first prize; nothing where there is none.</summary>
    /// <param name="number">The one that was flown last.</param>
    public static void ShowNext(int number, bool isDrone)
    {
        (int Number, bool IsDrone)[] missions = [.. all.Select(static ship => (ship, false)), .. all.Select(static drone => (drone, true))];
        var after = Array.IndexOf(missions, (number, isDrone)) + 1;
        var next = missions.Skip(after).Concat(missions.Take(after)).FirstOrDefault(static mission => IsDue(mission.Number, mission.IsDrone));
        if (next.IsDrone)
            UIPopupSpecialDrone.Show(next.Number - 1);
        else if (next.Number > 0)
            UILevelSpecial.Show(next.Number);
    }

    static bool IsDue(int number, bool isDrone) => ItemManager.PlayerLevel >= LevelOf(number, isDrone) && (isDrone
        ? ItemManager.GetPassDroneSpecial(number) is < DroneModes and var mode && UIPopupSpecialDrone.Missing(number, mode) == null
        : ItemManager.GetPassLevelSpecial(number) == 0 ? ItemManager.OwnsShip(number) : ItemManager.GetPassSkinSpecial(number) == 0 && SkinOf(number) > 0);

    /// <summary>Into the battle, in this look of the ship. It is lent for that battle only.</summary>
    /// <param name="skin">It also says how hard the mission of a drone is.</param>
    /// <param name="boosters">What comes along.</param>
    public static void Begin(int number, bool isDrone, int skin, BoosterPicker boosters = null)
    {
        var sortie = Sortie.Renew(LevelOf(number, isDrone));
        sortie.mode = isDrone ? BattleMode.Of<DroneMissionMode>() : skin > 0 ? BattleMode.Of<SkinMissionMode>() : BattleMode.Of<MissionMode>();
        (sortie.mission, sortie.missionDifficulty) = (number, isDrone ? skin : 0);
        ItemManager.SetSpaceshipSkinIndex(number, skin);
        BattleFare.Pay(ItemManager.costEnergyCampaign, units: boosters?.Take());
        WaitScene.LoadScene("Loading");
    }

    /// <summary>Sends the player to the hangar for the ship that he lacks, or for its skin or the drone. The way back is the map.</summary>
    /// <param name="needs">What he lacks, as a sentence.</param>
    public static void AskForShip(BasePopup popup, string needs, int ship, int skin = 0, int drone = 0) => DialogConfirm.Show($"{needs}\n{Text("txt_must_have_ship")}", () => popup.Hide(() =>
    {
        (ItemManager.isBackSelectLV, ItemManager.levelShowRecommend) = (true, LevelOf(ship, drone > 0));
        if (drone > 0)
            Sortie.ShowInHangar(drone: drone);
        else if (skin > 0)
            Sortie.ShowInHangar(ship, skin);
        else
            ItemManager.shipRecommend = ship;
        WaitScene.LoadScene("Upgrade");
    }), static () => { });

    [Card(Shelf.Solo, 60)]
    static PlaceCard Card() => new("title_missions", UIMissions.Show)
    {
        FromLevel = LevelOf(1, isDrone: false), Line = static () => Text("txt_missions_flown", Flown, All),
        Picture = static () => new ShipPicture(3, 0, 190).Resting(),
    };
}
