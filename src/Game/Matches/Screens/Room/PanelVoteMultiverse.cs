/*
 * Shows up to four rules as tiles, takes one vote, and then plays a draw whose outcome it does not
 * decide itself. Setup must come first: it stores the callback, resets the state and starts the
 * time to vote. OnFrame runs that time down, starts the count, moves the light at random, and at
 * the end lights the tile that the rules manager names in indexSelected. The running light is only
 * for show; the vote leaves through the callback.
 */
namespace Torvane.TZScript;

/// <summary>In a multiverse period the players of a room vote for its rule; then a light runs over the rules and stops at the one that was drawn.</summary>
public sealed class PanelVoteMultiverse : Sheet
{
    const float VoteSeconds = 3, DrawSeconds = 2, Chosen = 1.1f;
    const int Cells = 4;

    /// <summary>
    /// Indexed by the number of the mode, so the order matters. A mode numbered 11 or higher needs
    /// an entry here or its own case in PictureOf, or the lookup throws.
    /// </summary>
    static readonly string[] icons = ["modes", "heart", "bolt", "shield", "powerup", "skull", "world", "wing", "ship", "corn", "sort"];

    public List<Tile> listBtnSelect = [];
    public Label txtCountDown, txtResult, txtAbout;

    bool selected, isCountDown;
    int indexRandom;
    float timeCountDown, timeVote;
    Action<int> vote;

    public PanelVoteMultiverse() : base("Vote", dark: 0.75f)
    {
        var grid = new Grid(new(300, 150), 16, 2);
        for (var i = 0; i < Cells; i++)
        {
            // A copy for each pass: the lambda would otherwise share i, which is 4 once the loop
            // is over, and every tile would vote for place 4.
            var place = i;
            listBtnSelect.Add(new(300, 150, () => Vote(place)));
            grid.Add(listBtnSelect[i]);
        }
        Add(grid);
        Add(new Label(Text("txt_multiverse_vote"), 38, width: 660, height: 54) { Outline = 4 }.At(0, 360));
        Add(new Label("", 72, Ink.Gold, 200, 100).At(0, 260).Out(out txtCountDown));
        Add(new Label("", 44, Ink.Gold, 640, 60) { Outline = 4 }.At(0, -250).Out(out txtResult));
        Add(new Label("", 28, Ink.Ice, 620, 90, wrap: true) { Outline = 3 }.At(0, -330).Out(out txtAbout));
    }

    static PvpMultiverseManager Rules => PvpMultiverseManager.Instance;

    public static string NameOf(PvpMultiverseModeType mode) => Text($"txt_multiverse_{(int)mode}");

    /// <summary>What it changes.</summary>
    public static string About(PvpMultiverseModeType mode) => Text($"txt_multiverse_about_{(int)mode}", LevelManager.ShipRaceWaves);

    internal static Element PictureOf(PvpMultiverseModeType mode) => mode switch
    {
        PvpMultiverseModeType.ChickenDinner => new Image("pickups/chicken", 80, 80),
        PvpMultiverseModeType.TorvaneFootball => new Image("bullets/ship10-football", 96, 96),
        _ => new Icon(icons[(int)mode], 70),
    };

    public void Setup(Action<int> callback)
    {
        (vote, selected, isCountDown, timeVote, indexRandom) = (callback, false, false, VoteSeconds, -1);
        txtCountDown.Text = txtResult.Text = txtAbout.Text = "";
        for (var i = 0; i < Cells; i++)
        {
            // With fewer than four rules the tiles left over are hidden and get no picture.
            var isThere = i < Rules.PvpMultiverseModeTypeRandom.Count;
            listBtnSelect[i].Host.SetActive(isThere);
            if (!isThere)
                continue;
            var mode = Rules.PvpMultiverseModeTypeRandom[i];
            listBtnSelect[i].Add(PictureOf(mode).At(0, 22));
            listBtnSelect[i].Add(new Label(NameOf(mode), 24, Ink.Ice, 280, 32).At(0, -46));
        }
        Light(-1);
        Host.SetActive(true);
    }

    public void ShowCountDown(float time) => (isCountDown, timeCountDown) = (true, time);

    protected override void OnFrame()
    {
        // True in one frame only: once timeVote has fallen to zero or below, the first condition
        // fails until the next Setup.
        if (timeVote > 0 && (timeVote -= Time.UnscaledDelta) <= 0)
            ShowCountDown(DrawSeconds);
        if (!isCountDown)
            return;
        timeCountDown -= Time.UnscaledDelta;
        if (timeCountDown > 0)
        {
            // Cutting off and adding one rounds up: 1.4 left shows 2, and 0.3 shows 1, so 0 is not
            // seen.
            txtCountDown.Text = $"{(int)timeCountDown + 1}";
            // Every sixth frame the light moves on. From the -1 of Setup the smallest step leads
            // to 0, so the index is not negative; after a vote it runs on from the voted place.
            if (Time.Frame % 6 == 0)
                Light(indexRandom = (indexRandom + Rand.Looks.Range(1, 4)) % Cells);
            return;
        }
        isCountDown = false;
        txtCountDown.Text = "";
        Light(Rules.indexSelected);
        if (Rules.PvpMultiverseModeType is not PvpMultiverseModeType.None and var rule)
            (txtResult.Text, txtAbout.Text) = (NameOf(rule), About(rule));
        Tweens.Wait(this, 1).Unscaled().Then(() => Host.SetActive(false));
    }

    /// <summary>
    /// The first click counts; later ones, and those during the count, are ignored. The callback
    /// gets the place of the tile, not the mode.
    /// </summary>
    void Vote(int place)
    {
        if (isCountDown || selected)
            return;
        (selected, indexRandom) = (true, place);
        Light(place);
        vote(place);
    }

    /// <summary>
    /// Lights one tile and resets the others; -1 matches none and so puts all of them out.
    /// </summary>
    void Light(int place)
    {
        for (var i = 0; i < Cells; i++)
        {
            listBtnSelect[i].Chosen = i == place;
            listBtnSelect[i].Transform.LocalScale = new(i == place ? Chosen : 1);
        }
    }
}
