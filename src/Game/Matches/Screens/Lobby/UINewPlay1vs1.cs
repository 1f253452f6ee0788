/*
 * Gives NewPlayPanel the kind, title and stakes of a duel of two, and adds the champion room to
 * the panel's own ways when HasChampionRoom allows it. A press there is checked for the right to
 * enter, then energy, then power, before the search begins.
 */
namespace Torvane;

/// <summary>Duels of two. The strongest have a room of their own, but while ships are drawn.</summary>
public class UINewPlay1vs1 : NewPlayPanel<UINewPlay1vs1>
{
    static PvPChampionRoomSetting Room => GAMESTATE.championRoomSetting;

    /// <summary>
    /// Power must be above vCp, not equal to it. This only decides whether the tile is seen; who
    /// may not enter yet sees it with the Requirement text.
    /// </summary>
    static bool HasChampionRoom => !PVPRandomModeController.isOnline && Room.enable && ItemManager.combatPower > Room.vCp;

    static string Requirement => Room.pvpP < 1 ? Text("txt_from_power", Grouped(Room.cp)) : Text("txt_from_power_points", Grouped(Room.cp), Grouped(Room.pvpP));

    protected override DuelKind Kind => DuelKind.Two;

    protected override string Title => Text("txt_1vs1");

    public static void Show() => Instance.Open();

    public void OnClickChampionRoom()
    {
        if (!GAMESTATE.canEnterChampionRoom)
            ToastManager.Show(Requirement);
        else if (MatchSearch.CheckEnergy() && MatchSearch.CheckPlayCondition(0, Room.cp + 1, isOfTwo: true))
            Search(Kind.Ask(PVPType.PvP1vs1Champion));
    }

    protected override void ShowStakes() => UIQuickPlay1vs1.Show(isCreate: false);

    protected override IEnumerable<ChoiceTile> Ways()
    {
        foreach (var way in base.Ways())
            yield return way;
        if (HasChampionRoom)
            yield return new("trophy", Text("title_champion_room"), Text("txt_champion_about"), OnClickChampionRoom,
                new PriceTag("energy", ItemManager.costEnergyPVP, 28),
                GAMESTATE.canEnterChampionRoom ? null : Requirement);
    }
}
