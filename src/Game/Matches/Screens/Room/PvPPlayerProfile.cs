/*
 * Draws one seat in two states: a search sign while it is empty, and a card with ship, portrait
 * and figures once somebody sits there. SetData compares what it is given with the look last drawn
 * and builds the card anew only if that differs; ClearData removes the card and returns to the
 * search. Seat number and room size fix the half, the colour and the large or small layout once,
 * in the constructor. The pieces of the card read these flags, and some also the current mode,
 * when they are built.
 */
namespace Torvane;

/// <summary>A seat of the waiting room: who sits there, with his ship. The player's own half is below, in cyan; his rivals' is above, in magenta.</summary>
public sealed class PvPPlayerProfile : Sheet
{
    const int LastVip = 99, LongestName = 10;

    public SceneObject loadingPlayer, card;

    bool isUser, isBelow, isSmall, isFriend;
    /// <summary>
    /// The look that is drawn now, as SetData composes it; null means that the seat is empty, so
    /// the next player flies in.
    /// </summary>
    string shown;
    Face searching;

    PvPPlayerProfile() { }

    /// <param name="seat">From 0; the player's own is the first. Of four, two sit in each half.</param>
    public PvPPlayerProfile(int seat, int seats, bool isTeam = false) : base($"Seat {seat}")
    {
        (isUser, isSmall) = (seat == 0, seats > 2);
        // Of two seats, 0 is below and 1 above; of four, 0 and 1 are below, 2 and 3 above.
        isBelow = seat < seats / 2;
        isFriend = isUser || isTeam && isBelow;
        // In the small layout the remainder gives the column: even seats stand at -176, odd ones
        // at 176.
        this.Sized(isSmall ? 344 : 720, 560).At(isSmall ? seat % 2 * 352 - 176 : 0, isBelow ? -330 : 330);
        Add(new Image("ui/glow", isSmall ? 420 : 640, 520, Side.Fade(0.4f)) { Look = new() { Additive = 1 } }.At(isSmall ? 0 : 190 * Up, 0));
        Add(new WaitSign(isSmall ? 130 : 170).Hidden().Out(out loadingPlayer));
        Add(new Face(1, 170, "de", frame: "mythic").Hidden().Out(out searching));
    }

    Color Side => isFriend ? Ink.Cyan : Ink.Rival;

    /// <summary>
    /// Sign that mirrors the layout between the halves. Below, 196 * Up puts the ship at -196 and
    /// -146 * Up the text at 146; above, the two change sides. Ships also arrive from their own
    /// edge, 700 * Up.
    /// </summary>
    int Up => isBelow ? -1 : 1;

    public static string SubStringName(string name) => name == null ? "" : name.Length > LongestName ? name[..LongestName] : name;

    /// <summary>
    /// Exact up to 60; from 61 on only that it is more than 60.
    /// </summary>
    public static string WinRate(int percent) => percent > 60 ? ">60%" : $"{percent}%";

    /// <summary>Somebody is still looked for.</summary>
    public void ClearData()
    {
        shown = null;
        card?.Destroy();
        card = null;
        ShowSearch(true);
    }

    /// <summary>In the arena, who it might be runs past.</summary>
    void ShowSearch(bool isOn)
    {
        var isArena = ItemManager.pvpMode == PvPMode.PVPArena;
        loadingPlayer.SetActive(isOn && !isArena);
        searching.Host.SetActive(isOn && isArena);
        // AnimateFlag schedules itself again, so the old chain is cancelled first. Otherwise a
        // second call would leave two of them running, and a filled seat would keep changing the
        // hidden face.
        Cancel(AnimateFlag);
        if (searching.Host.ActiveSelf)
            AnimateFlag();
    }

    void AnimateFlag()
    {
        const float Step = 0.1f;
        var person = People.All[Rand.Looks.Range(0, People.All.Count)];
        (searching.picture.Picture, searching.flag.Picture) = (Avatars.PictureOf(person.Avatar), FlagManager.GetCountryFlag(person.Country));
        After(Step, AnimateFlag);
    }

    /// <summary>The same player is drawn once, whatever he publishes of himself meanwhile.</summary>
    public void SetData(PvPPlayerData data)
    {
        // Only what is named here causes a new drawing. A change in power, points or win rate
        // alone does not reach the card; add a field here if it must.
        var look = $"{data.id} {data.teamId} {data.isRedTeam} {data.bShield} {data.bBomb} {data.bSupport}";
        if (look == shown)
            return;
        // Has to be read before ClearData, which sets shown to null; afterwards each redraw would
        // look like a new arrival.
        var isNew = shown == null;
        ClearData();
        shown = look;
        ShowSearch(false);
        var ship = new ShipPicture(data.ownedShip, data.shipSkill, isSmall ? 190 : 300, data.shipCostume).Turned(isBelow ? 0 : 180);
        var who = isSmall ? Small(data) : Large(data);
        Add(card = new Sheet("Card") { ship.At(isSmall ? 0 : 196 * Up, isSmall ? 150 * -Up : -8 * Up), who }.Host);
        if (!isNew)
            return;
        ship.Arriving(0, 700 * Up);
        who.Arriving(-120 * Up, 0, 0.12f);
    }

    Sheet Large(PvPPlayerData data) => new Sheet("Who")
    {
        Portrait(data, 128).Pin(0, 1).At(0, 0),
        Line(SyncDataUtil.ShownName(data.name), 36, null, 236).Pin(0, 1).At(144, -2),
        new Row(8, 236, 32, Align.Left) { Emblem(data), Line(Below(data), 22, Side, 200) }.Pin(0, 1).At(144, -50),
        League(data, 50, 28).Pin(0, 1).At(144, -86),
        new Column(4, 360, 0)
        {
            Figure("bolt", Text(() => $"{Text("title_power")} {Grouped(data.cp)}")),
            Figure("trophy", Text("txt_win_rate_x", Hides(data.hideWin) ? "???" : WinRate(data.winPercent))),
        }.Pin(0, 0).At(0, 78),
        Company(data).Pin(0, 0),
    }.Sized(380, 330).At(-146 * Up, 0);

    Sheet Small(PvPPlayerData data) => new Sheet("Who")
    {
        Portrait(data, 104).Pin(0, 1).At(10, 0),
        Line(SyncDataUtil.ShownName(data.name), 27, null, 200).Pin(0, 1).At(130, -2),
        League(data, 42, 24).Pin(0, 1).At(130, -40),
        new Row(8, 200, 32, Align.Left) { new Icon("bolt", 26), Line(Grouped(data.cp), 23, null, 160) }.Pin(0, 1).At(130, -88),
        Company(data).Pin(0, 0).At(10, 0),
    }.Sized(340, 220).At(0, isBelow ? -120 : 92); // clear of the button to leave

    Face Portrait(PvPPlayerData data, float size) => new(data.avaOff, size, data.countryCode, frame: isFriend ? "rare" : "mythic")
    {
        new Image("ui/bar", size / 2, 30) { new Label($"{data.userLv}", 21, Ink.Gold) { Outline = 2 } }.Pin(0.5f, 0).At(0, -14),
        new Icon("vip", size / 3) { new Label($"{Math.Min(data.vip, LastVip)}", 19, Ink.Gold) { Outline = 2.5f }.Pin(0.5f, 0).At(0, -12) }.Pin(1, 1).At(10, 10)
            .Hidden(data.vip < 1),
    };

    /// <summary>
    /// Null if GetEmblem finds none for this clan.
    /// </summary>
    static Image Emblem(PvPPlayerData data) =>
        GAMESTATE.GetEmblem(data.clanName, data.clanAvatar, data.clanAvatarVip) is { } emblem ? new(emblem, 32, 32) : null;

    /// <summary>His title of the last season, or his clan.</summary>
    string Below(PvPPlayerData data) =>
        data.lastHonor > 0 && !Hides(data.hideTitle) ? Text($"txt_pvp_rank{Math.Min(data.lastHonor, 6)}") : data.clanName ?? "";

    /// <summary>In the arena his wins and hearts count in place of his points.</summary>
    Row League(PvPPlayerData data, float size, float letters)
    {
        // Decided by the current mode, not by the data: the same player shows wins and hearts
        // here, league and points elsewhere.
        if (ItemManager.pvpMode == PvPMode.PVPArena)
        {
            var (wins, hearts) = ArenaRecord(data);
            return new(8, 200, size, Align.Left)
            {
                new Icon("trophy", size * 0.8f), Line($"{wins}", letters, Ink.Gold, 50), new Icon("heart", size * 0.8f), Line($"{hearts}", letters, null, 40),
            };
        }
        return new(10, 200, size, Align.Left)
        {
            new LeagueMark(Hides(data.hideRank) ? 0 : PVPPointCalculator.GetLevelPvP(data.pvpPoint), size),
            Line(Hides(data.hidePoint) ? Text("txt_unknown") : Grouped(data.pvpPoint), letters, Ink.Gold, 140),
        };
    }

    /// <summary>Who publishes none seems to be about as far as the player.</summary>
    static (int Wins, int Hearts) ArenaRecord(PvPPlayerData data)
    {
        // Hearts of 0 or -1 count as not published; the clan room, for one, sends -1.
        if (data.arenaRemainHeart is not (0 or -1))
            return (data.arenaWin, data.arenaRemainHeart);
        // With a count of 3, least is 1 and the upper bound is min(5, 12) = 5; with 11 they are 9
        // and 12. The figures are drawn by chance at each call, and stay put on screen only
        // because SetData does not redraw an unchanged look.
        var least = Math.Max(WKEncryptedData.GetInt("arenaHeartCount", 3) - 2, 0);
        var most = Rand.Looks.Range(least, Math.Min(least + 4, 12));
        return (most == 0 ? 0 : Rand.Looks.Range(0, most), Rand.Looks.Range(1, 4));
    }

    /// <summary>What he brings along: his pilot, and boosters.</summary>
    Row Company(PvPPlayerData data)
    {
        var size = isSmall ? 60 : 70;
        var row = new Row(10, isSmall ? 320 : 360, size + 2, Align.Left);
        if (data.pilot > 0)
            row.Add(new PilotPicture(size, data.pilot));
        if (data.evolveMaxShipLevel > 0 && !ItemManager.IsPVPRandomShip())
            row.Add(new Row(2) { new Icon("evolve", size * 0.6f), Line($"{data.evolveMaxShipLevel}", 26, Ink.Purple, 24) });
        // Leaves before the boosters are added, so pilot and evolve level show even where boosters
        // are switched off or not allowed.
        if (!PvpConfig.instance.showBoInLo || !MatchMode.AllowsBoosters)
            return row;
        // A negative value means that this booster is not shown; 0 still gives it a cell.
        foreach (var (booster, carried) in new[] { (PvPBooster.Shield, data.bShield), (PvPBooster.Bomb, data.bBomb), (PvPBooster.Support, data.bSupport) })
            if (carried >= 0)
                row.Add(RewardLook.Cell(booster.Item, 0, size));
        return row;
    }

    /// <summary>Others may keep some of their figures to themselves.</summary>
    bool Hides(int flag) => !isUser && flag == 1;

    static Row Figure(string icon, string text) => new(10, 350, 40, Align.Left) { new Icon(icon, 32), Line(text, 25, Ink.Ice, 300) };

    /// <summary>
    /// Rich is off because names of players and clans pass through here and should appear as typed.
    /// The height follows the size: letters of 25 get a line of 34.
    /// </summary>
    static Label Line(string text, float size, Color? ink, float width) => new(text, size, ink, width, size * 1.36f, Align.Left)
    {
        Outline = size < 30 ? 2 : 3, Rich = false,
    };
}
