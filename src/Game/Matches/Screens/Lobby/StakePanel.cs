/*
 * Offers the stakes of one kind of duel as tiles and starts the match for the one clicked. The
 * subclasses supply Kind and Stakes; Build lays out the tiles, and each click ends in Play. Play
 * checks the daily limit, energy, conditions and funds in that order, then closes the popup and
 * hands a config to MatchSearch, by code for a room of one's own and by search otherwise. The
 * order of Stakes matters, since the last tile stands for the super league.
 */
namespace Torvane;

/// <summary>What a match is played for. The winner takes it all.</summary>
public abstract class StakePanel<T> : SingletonPopup<T> where T : StakePanel<T>, new()
{
    const float Cell = 186;

    /// <summary>The room is one's own, and a code leads there.</summary>
    protected bool isCreate;

    protected abstract DuelKind Kind { get; }

    /// <summary>The last one is of the super league.</summary>
    protected abstract (int Amount, BetType Type)[] Stakes { get; }

    /// <summary>Each day begins with all stakes, and without a fee.</summary>
    internal override Action Anew => static () => Instance.Open();

    /// <summary>
    /// Gold is never played for in the super league, wherever its tile stands.
    /// </summary>
    public void ClickGoldQuickPlay(int gold) => Play(gold, BetType.Gold, isSuper: false);

    public void ClickOnlineCrystal(int crystal, bool superLeague) => Play(crystal, BetType.Crystal, superLeague);

    void Play(int amount, BetType type, bool isSuper)
    {
        // Without a stake the super league stays open, so an amount of 0 passes.
        if (isSuper && amount > 0 && PVPFeeManager.IsNoCombatPlay())
        {
            PVPPlayLimitDialog.ShowSuperLimit();
            return;
        }
        if (!MatchSearch.CheckEnergy() || !MatchSearch.CheckPlayCondition(0, isSuper ? DuelKind.SuperPower : Kind.LeastPower, Kind == DuelKind.Two))
            return;
        // Funds are only compared here. If they fall short, the popup closes first and then the
        // matching offer to buy opens.
        if (!(type == BetType.Gold ? GoldInapp.CheckGold(amount) : GoldInapp.CheckCrystal(amount)))
        {
            Hide(() =>
            {
                if (type == BetType.Gold)
                    UIDialogBuyItem.CallShowGoldEnough(amount);
                else
                    UIDialogBuyItem.ShowNotEnoughCrystal(amount);
            });
            return;
        }
        // An empty code means a search. For two, 5000 gold without a code keeps the delay of 3
        // seconds, while 3 crystals, or any code, make it 5.
        var config = Kind.Ask(isSuper ? Kind.Super : Kind.OutOfLeague, amount, type, isCreate ? $"{RoomCodeFactory.CoinToRoomCode(amount, isSuper)}" : "");
        // Copied so that the callback doesn't depend on the popup once it is hidden.
        var isNew = isCreate;
        Hide(() =>
        {
            if (isNew)
                MatchSearch.PlayByCode(config, isNew: true);
            else
                MatchSearch.QuickPlay(config);
        });
    }

    protected override Element Build()
    {
        var stakes = Stakes;
        // Who has won much today may only fly for nothing.
        var isLimited = PVPFeeManager.IsNoBetPlay() || isCreate && PVPFeeManager.IsNoCombatPlay();
        // Two free tiles remain: the gold one for a match outside the super league, the crystal
        // one, being last, for the super league.
        if (isLimited)
            stakes = [(0, BetType.Gold), (0, BetType.Crystal)];
        var cells = new Grid(new(Cell, Cell), 14, 3);
        for (var i = 0; i < stakes.Length; i++)
            cells.Add(StakeTile(stakes[i].Amount, stakes[i].Type, i == stakes.Length - 1));
        // Rounds up to full lines of three: 6 stakes take 2 lines and a height of 590, while 3 or
        // 2 take 1 line and 390.
        var lines = (stakes.Length + 2) / 3;
        return new PopupFrame(Text(isCreate ? "btn_create_room" : "title_for_stakes"), 660, 190 + lines * (Cell + 14), Hide)
        {
            cells.At(0, 26),
            new Label(Text(Prize), 23, Ink.Ice, 590, 60, wrap: true).Pin(0.5f, 0).At(0, 30).Hidden(isLimited),
            new Row(14)
            {
                new Label(Text("txt_stakes_return"), 24, Ink.Ice),
                new CountdownPill("", 210) { Left = static () => PVPFeeManager.GetRemainTimeToPlay() - ItemManager.Now },
            }.Pin(0.5f, 0).At(0, 34).Hidden(!isLimited),
        };
    }

    /// <summary>There is a fee in a room with a code, and for who has won much today.</summary>
    string Prize()
    {
        var fees = new PVPFeeManager();
        // Four play each for himself, so their text differs from the doubling that two and teams
        // are told of.
        var prize = Kind.Players == 4 && !Kind.IsOfTeams ? Text("msg_each_type_pvp_x4", "X") : Text("msg_each_type_pvp_double");
        return fees.GetPlayFee(isCreate, BetType.Gold, fees.virtualAmount) is > 0 and var percent ? $"{prize}\n{Text("txt_gold_fee", percent)}" : prize;
    }

    Tile StakeTile(int amount, BetType type, bool isSuper)
    {
        // The type chooses the click as well as the icon; an amount of 0 shows swords and "free"
        // for either type.
        var isGold = type == BetType.Gold;
        var tile = new Tile(Cell, Cell, () =>
        {
            if (isGold)
                ClickGoldQuickPlay(amount);
            else
                ClickOnlineCrystal(amount, isSuper);
        })
        {
            new Icon(amount == 0 ? "swords" : isGold ? "gold" : "crystal", 80).At(0, 36),
            new Label(amount == 0 ? Text("btn_free") : Grouped(amount), 32) { Outline = 3 }.At(0, -26),
            new PriceTag("energy", ItemManager.costEnergyPVP, 22).At(0, -64),
        };
        if (isSuper)
            tile.Add(new Ribbon(Text("txt_super_league")).Pin(0, 1).At(-4, 8).Scaled(0.8f));
        return tile;
    }
}

/// <summary>Stakes for duels of two, also in a room of one's own.</summary>
public class UIQuickPlay1vs1 : StakePanel<UIQuickPlay1vs1>
{
    /// <summary>
    /// Carries the choice from Show into the constructor. It keeps its value, so a popup created
    /// later through Anew is in the same mode.
    /// </summary>
    static bool createNext;

    /// <summary>
    /// One crystal is listed twice on purpose of place: the fourth tile is an ordinary duel, the
    /// last one the super league. New stakes belong before the last.
    /// </summary>
    public (int, BetType)[] randomRoomQuality =
    [
        (1000, BetType.Gold), (5000, BetType.Gold), (20_000, BetType.Gold), (1, BetType.Crystal), (3, BetType.Crystal), (1, BetType.Crystal),
    ];

    public UIQuickPlay1vs1() => isCreate = createNext;

    protected override DuelKind Kind => DuelKind.Two;

    protected override (int, BetType)[] Stakes => randomRoomQuality;

    public static void Show(bool isCreate)
    {
        // Must come before Instance, which may run the constructor that copies it.
        createNext = isCreate;
        Instance.Open();
    }
}

/// <summary>Stakes for duels of four.</summary>
public class UIQuickPlay1vs3 : StakePanel<UIQuickPlay1vs3>
{
    protected override DuelKind Kind => DuelKind.Four;

    /// <summary>
    /// isCreate stays false here, so these stakes lead to a search and never to a code.
    /// </summary>
    protected override (int, BetType)[] Stakes => [(5000, BetType.Gold), (1, BetType.Crystal), (1, BetType.Crystal)];

    public static void Show() => Instance.Open();
}

/// <summary>Stakes for teams.</summary>
public class UIQickPlay2vs2 : StakePanel<UIQickPlay2vs2>
{
    protected override DuelKind Kind => DuelKind.Teams;

    /// <summary>
    /// As with four, the two crystal tiles cost the same and differ only in league; the last needs
    /// 200,000 power, the others 70,000.
    /// </summary>
    protected override (int, BetType)[] Stakes => [(5000, BetType.Gold), (2, BetType.Crystal), (2, BetType.Crystal)];

    public static void Show() => Instance.Open();
}
