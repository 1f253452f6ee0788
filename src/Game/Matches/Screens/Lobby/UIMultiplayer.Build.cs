/*
 * Builds the lobby's scene and everything on its page. Build makes the component and its
 * UIPvPSystem, lets Fill put content into body and helpers, then places both in the page. Fill can
 * run again at any time: it empties the two containers and makes the league row, the duel tile and
 * the grid of modes anew, as happens when the last popup closes or the player's data change. The
 * grid also collects the open modes in a list, through which ShowTimes updates lines and badges
 * between two fillings.
 */
namespace Torvane;

public sealed partial class UIMultiplayer
{
    const float Width = 688;

    internal static readonly Color Rival = Color.Hex("#FF5CA8");

    static readonly Look light = new() { Additive = 1 }, shape = new() { Flash = 0.9f, FlashColor = Color.Hex("#0A1232") }, rivals = new() { Hue = 0.38f };

    public Label txtDayRank;
    public UIPvPSystem system;
    public PlacePage page;

    /// <summary>The other modes that are open to the player, with what each tells.</summary>
    public readonly List<(PictureCard Card, PlaceCard Mode)> modes = [];

    /// <summary>
    /// The page holds on to these two containers, so Fill replaces their children and never the
    /// containers themselves.
    /// </summary>
    readonly Sheet body = new("Lobby");
    readonly Row helpers = new(10);

    [Scene(Scene)]
    internal static IEnumerable<SceneObject> Build()
    {
        var ui = new UIMultiplayer();
        ui.system = new();
        // Needs system to be set already, because Fill asks it for the league row.
        ui.Fill();
        yield return new Canvas("Rivals")
        {
            ui, ui.system,
            new PlacePage(Place.Modes, "tab_rivals", Text("title_duels"), ui.helpers) { ui.body }.Out(out ui.page),
            TestList.Of(UIPvPSystem.Tests),
        }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.PvPLobby } };
    }

    void Fill()
    {
        // Children have to go at once: the loop always takes the first one and ends only when
        // Count has fallen to 0, which a delayed removal would not bring about.
        foreach (var part in new Element[] { body, helpers })
            while (part.Transform.Count > 0)
                part.Transform[0].Host.DestroyNow();
        // Each filling makes a new rank label, so txtDayRank must be set again here before
        // ShowDayRank writes to it.
        body.Add(system.League(out txtDayRank).At(0, 404));
        body.Add(Duel().At(0, 176));
        body.Add(Modes().Pin(0.5f, 1).At(0, -629));
        // Friends gives null without an open socket, and Captain below the pilots' level, so the
        // row has to accept null.
        helpers.Add(Friends());
        helpers.Add(Captain());
        // The new label starts empty; this puts back the last rank read instead of waiting for the
        // next reading.
        ShowDayRank();
    }

    Tile Duel()
    {
        var card = new Tile(Width, 300);
        card.face.Picture = Atlas.Load("ui/card", "card-red");
        card.Add(new Image("ui/glow", 420, 380, Ink.Cyan.Fade(0.4f)) { Look = light }.At(-220, -10));
        card.Add(new Image("ui/glow", 420, 380, Rival.Fade(0.45f)) { Look = light }.At(206, 40));
        card.Add(ShipPicture.OfPlayer(200).At(-234, 34));
        // The rival is turned by 180 degrees, so the two ships face each other.
        card.Add(Paint(new ShipPicture(7, 0, 200).Resting(), shape).Turned(180).At(234, 50));
        card.Add(new Label(Text("txt_1vs1"), 54, width: 280, height: 74) { Outline = 3, Capitals = true }.At(0, 92));
        card.Add(new UIPvPModeManager().At(0, 42));
        card.Add(new PriceButton(Text("btn_play"), ClickQuickMatch1vs1, 330, 118, "gold").OnEnter().At(0, -70).Out(out PriceButton play));
        // Energy is compared only while the tile is built; the click checks it again through
        // MatchSearch.CheckEnergy.
        play.Set("energy", ItemManager.costEnergyPVP, ItemManager.GetPVPEnergy() >= ItemManager.costEnergyPVP);
        card.Add(new Row(10)
        {
            new IconButton("help", ClickHelp, 64),
            MatchSearch.HasFought ? new IconButton("powerup", ClickBuyPVPX2Reward, 64).WithTip(Text("txt_duel_double")) : null,
        }.Pin(0, 0).At(18, 18));
        card.Add(new Row(10) { new IconButton("friends", ClickCreate1vs1, 64), new IconButton("key", ClickJoin1vs1, 64) }.Pin(1, 0).At(-18, 18));
        return card;
    }

    /// <summary>Those that the player's first duel opens have a padlock until then.</summary>
    Grid Modes()
    {
        // Three cards of 220 with two gaps of 14 make 688, which is Width, so the grid lines up
        // with the duel tile above. Change one of these numbers and the others have to follow.
        const float Wide = 220, High = 240;
        var grid = new Grid(new(Wide, High), 14, 3);
        // Fill has destroyed the cards of the last round, and ShowTimes would otherwise still
        // write to them.
        modes.Clear();
        foreach (var mode in CardAttribute.Of(Shelf.Rivals))
        {
            // The level goes first: a mode that is still locked by level shows that level, even if
            // it also wants a duel. Once the level is reached, a player without a duel sees the
            // padlock and gets the toast on a press. Neither sort enters the modes list, so their
            // lines are not updated.
            var isBarred = mode.WantsDuel && !mode.IsLocked && !MatchSearch.HasFought;
            var card = new PictureCard(Text(mode.Name), mode.Line?.Invoke() ?? "", mode.Picture(), isBarred ? TellOfDuel : mode.Press, mode.Palette, Wide, High);
            if (isBarred)
                card.ShowLock(Text("txt_after_first_duel"));
            else if (mode.IsLocked)
                card.ShowLock(mode.FromLevel);
            else
                modes.Add((card, mode));
            if (mode.Ribbon != null)
                card.Add(new Ribbon(mode.Ribbon).Pin(0, 1).At(-4, 8));
            grid.Add(card);
        }
        // Fills lines and badges right away, ahead of the next tick of the one-second timer.
        ShowTimes();
        return grid;
    }

    static void TellOfDuel() => ToastManager.Show(Text("text_noti_play_pvp1_first"));

    /// <summary>
    /// Modes finds this card by its attribute. Picture and Line are functions because every filling
    /// destroys the old picture and needs a new one, and the line is read again each second.
    /// </summary>
    [Card(Shelf.Rivals, 10)]
    static PlaceCard FourCard() => new("txt_1vs3", ClickQuickMatch1vs3)
    {
        Picture = static () => Ships(1, 3), Line = static () => Text("txt_four_line"), FromLevel = GAMESTATE.LEVEL_PVP_UNLOCK, WantsDuel = true,
    };

    [Card(Shelf.Rivals, 20)]
    static PlaceCard TeamsCard() => new("txt_2vs2", ClickQuickMatch2vs2)
    {
        Picture = static () => Ships(2, 2), Line = static () => Text("txt_teams_line"), FromLevel = GAMESTATE.LEVEL_PVP_UNLOCK, WantsDuel = true,
    };

    /// <summary>So many against so many.</summary>
    static Sheet Ships(int own, int others)
    {
        // Own ships stand on the left, the others on the right in a zigzag centred on height 2.
        // For 1 against 3, the others come to (18, 46), (52, 2) and (18, -42); for 2 against 2,
        // the own ones are smaller and stand at (-70, 26) and (-36, -22).
        var sheet = new Sheet("Ships").Sized(170, 130);
        for (var i = 0; i < own; i++)
            sheet.Add(ShipPicture.OfPlayer(own == 1 ? 104 : 76).Resting().At(-70 + i * 34, own == 1 ? -4 : 26 - i * 48));
        for (var i = 0; i < others; i++)
            sheet.Add(Paint(new ShipPicture(7, 0, 70).Resting(), rivals).Turned(180).At(18 + i % 2 * 34, (others - 1) * 22 - i * 44 + 2));
        return sheet;
    }

    /// <summary>
    /// Sets the look on all images below the picture, hidden ones included, and returns the same
    /// element so that calls can be chained.
    /// </summary>
    static Element Paint(Element picture, Look look)
    {
        var images = new List<Image>();
        picture.InChildren(images, inactive: true);
        foreach (var part in images)
            part.Look = look;
        return picture;
    }

    /// <summary>How many friends are here, and the way to them.</summary>
    static IconButton Friends()
    {
        if (!SocketManager.IsOpen)
            return null;
        var button = new IconButton("chat", static () => PopupChatSocket.Show(""), 72);
        button.WithBadge(WKEncryptedData.GetInt("ReceiveNotiSocket") == 0 ? DataStorage.listUserOnline.Count : 0);
        return button;
    }

    /// <summary>Whoever flies along, and how fit he is.</summary>
    static Button Captain()
    {
        if (ItemManager.PlayerLevel < UIPilotForce.FromLevel)
            return null;
        var pilot = PilotManager.GetPilotUsing();
        var button = new Button(72, 72, static () => UIPilotForce.Show()) { new PilotPicture(72, pilot) };
        if (pilot == 0)
            button.Add(new Icon("pilot", 42, Ink.Ice));
        else
        {
            // Brought up to date before it is read, or the bar would show an old value. The cast
            // to float keeps the fraction, which whole numbers would cut to 0; strictly below a
            // tenth the bar takes the danger colour.
            PilotManager.UpdatePilotEnergy(pilot);
            var left = PilotManager.GetPilotEnergy(pilot) / (float)SyncDataUtil.MAX_PILOT_ENERGY;
            button.Add(new ProgressBar(64, left, left < 0.1f ? Ink.Danger : Ink.Green, 14).Pin(0.5f, 0).At(0, -6));
        }
        return button;
    }
}
