/*
 * Two menus for playing with friends, one for duels of two and one for teams. Each Create checks
 * energy and the conditions of play, closes the menu, and has MatchSearch open a room under a new
 * code. Joining goes through UIDialogJoin instead, and playing together is an ordinary search
 * without a code. Rooms created here have a stake of 0; those for a stake are left to
 * UIQuickPlay1vs1.
 */
namespace Torvane;

/// <summary>Rooms for two friends: one opens it, and tells the other its code.</summary>
public class UIPlayWithFriend : SingletonPopup<UIPlayWithFriend>
{
    public static void Show() => Instance.Open();

    public void ClickCreateFree() => Create(DuelKind.Two.Free, BetType.Gold);

    public void ClickCreateSuper() => Create(DuelKind.Two.Super, BetType.Crystal);

    public void ClickJoin() => Hide(static () => UIDialogJoin.Show(null, Show));

    /// <summary>Side by side with whoever wants that, too.</summary>
    public void ClickTogether()
    {
        // With 0 for level and power, and no first duel demanded, it is the connection that can
        // still stop him.
        if (MatchSearch.CheckPlayCondition(0, 0, isOfTwo: true))
            Hide(static () => MatchSearch.QuickPlay(DuelKind.Two.Ask(PVPType.PvPCoUp)));
    }

    void Create(PVPType type, BetType betType)
    {
        var isSuper = type == DuelKind.Two.Super;
        // Each check tells the player itself why he can't go on, so nothing is said here. Energy
        // comes first, and if it is short the second check doesn't run, which keeps it to one
        // message.
        if (!MatchSearch.CheckEnergy() || !MatchSearch.CheckPlayCondition(0, isSuper ? DuelKind.SuperPower : 0, isOfTwo: true))
            return;
        // Having a code makes Ask choose the long delay, 5 seconds instead of the usual 3 for two.
        Hide(() => MatchSearch.PlayByCode(DuelKind.Two.Ask(type, 0, betType, $"{RoomCodeFactory.CoinToRoomCode(0, isSuper)}"), isNew: true));
    }

    /// <summary>
    /// The super tile gives its reason below 200,000 power, the same limit that Create checks again
    /// on the click.
    /// </summary>
    protected override Element Build() => new ChoiceFrame(Text("title_with_friend"), Hide,
        new("plus", Text("btn_create_room"), Text("txt_create_room_about"), ClickCreateFree, new PriceTag("energy", ItemManager.costEnergyPVP, 28)),
        new("gold", Text("title_for_stakes"), Text("txt_stakes_about"), () => Hide(static () => UIQuickPlay1vs1.Show(isCreate: true))),
        new("crown", Text("txt_super_league"), Text("txt_create_super_about"), ClickCreateSuper, new PriceTag("energy", ItemManager.costEnergyPVP, 28),
            ItemManager.combatPower < DuelKind.SuperPower ? Text("txt_from_power", Grouped(DuelKind.SuperPower)) : null),
        new("key", Text("btn_join_room"), Text("msg_enter_room_code"), ClickJoin),
        new("friends", Text("title_together"), Text("txt_together_about"), ClickTogether));
}

/// <summary>The same for two teams. Who opens the room is on the red one; the others choose.</summary>
public class UiPlayWithFriend22 : SingletonPopup<UiPlayWithFriend22>
{
    public static void Show() => Instance.Open();

    public void ClickCreate22Free() => Create(DuelKind.Teams.Free);

    /// <summary>
    /// Free of a stake, that is: the room itself is in the super league and needs its power.
    /// </summary>
    public void ClickSuper22Free() => Create(DuelKind.Teams.Super);

    /// <summary>
    /// The side is settled by the button, before the code is entered.
    /// </summary>
    public void ClickJoinRedTeam() => Hide(static () => UIDialogJoin.Show(isRed: true, Show));

    public void ClickJoinBlueTeam() => Hide(static () => UIDialogJoin.Show(isRed: false, Show));

    void Create(PVPType type)
    {
        var isSuper = type == DuelKind.Teams.Super;
        // Teams need 70,000 power, or 200,000 in the super league, and a first duel of two behind
        // them. The team and invite flags are set only after this, so a refusal leaves them as
        // they were.
        if (!MatchSearch.CheckEnergy() || !MatchSearch.CheckPlayCondition(0, isSuper ? DuelKind.SuperPower : DuelKind.Teams.LeastPower, isOfTwo: false))
            return;
        (ItemManager.isRedTeam, ItemManager.isPvP22Invite) = (true, true);
        Hide(() => MatchSearch.PlayByCode(DuelKind.Teams.Ask(type, code: $"{RoomCodeFactory.CoinToRoomCode(0, isSuper)}"), isNew: true));
    }

    protected override Element Build() => new ChoiceFrame(Text("txt_duels_team"), Hide,
        new("plus", Text("btn_create_room"), Text("txt_create_room_about"), ClickCreate22Free, new PriceTag("energy", ItemManager.costEnergyPVP, 28)),
        new("crown", Text("txt_super_league"), Text("txt_create_super_about"), ClickSuper22Free, new PriceTag("energy", ItemManager.costEnergyPVP, 28),
            ItemManager.combatPower < DuelKind.SuperPower ? Text("txt_from_power", Grouped(DuelKind.SuperPower)) : null),
        new("key", Text("txt_red_team"), Text("msg_enter_room_code"), ClickJoinRedTeam),
        new("key", Text("txt_blue_team"), Text("msg_enter_room_code"), ClickJoinBlueTeam));
}
