/*
 * Presses through the lobby by the words on its buttons and writes down, for players who lack one
 * thing or another, where each way ends. For every pair of player and way the main test calls
 * Furnish, takes one thing away and lets Go press. Go returns the match that was asked for, the
 * scene reached, or through Said the message on the screen. Only answers that differ from those of
 * the first player, who has all, are listed, and Kept.Check compares the list with the kept one.
 */
using Torvane.Tests;
using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>
/// Each way from the lobby into a match, for whoever lacks something: what he reads instead, or which match is asked for. The file has what differs from the one
/// who lacks nothing. See <see cref="Kept"/>.
/// </summary>
public sealed class WayInTests : IDisposable
{
    /// <summary>
    /// The words between " &gt; " are pressed in turn, so they must match the texts on the screen.
    /// A part made of digits alone is typed in as a room code.
    /// </summary>
    static readonly string[] ways =
    [
        "PLAY > Free league", "PLAY > Super League", "PLAY > For a stake > 1,000", "PLAY > For a stake > 20,000", "PLAY > For a stake > [crystal] 3", "PLAY > For a stake > Super League", "PLAY > CHAMPION ROOM",
        "PLAY > With a friend > CREATE ROOM", "PLAY > With a friend > Super League", "PLAY > With a friend > For a stake > 5,000", "PLAY > With a friend > For a stake > Super League", "PLAY > With a friend > Together",
        "1 vs 3 > Free league", "1 vs 3 > Super League", "1 vs 3 > For a stake > 5,000", "1 vs 3 > For a stake > Super League",
        "2 vs 2 > Free league", "2 vs 2 > Super League", "2 vs 2 > For a stake > 5,000", "2 vs 2 > For a stake > Super League", "2 vs 2 > With a friend > CREATE ROOM", "2 vs 2 > With a friend > Red Team > 12345 > JOIN",
        "[key] > 12345 > JOIN", "[key] > 212345 > JOIN", "[key] > 112345 > JOIN", "[key] > 1012345 > JOIN", "[key] > 1712345 > JOIN", "[key] > 0 > JOIN", "Arena",
    ];

    readonly TestGame game = new();

    public WayInTests()
    {
        GalleryGuide.StandStill();
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        WKEncryptedData.SetInt("FirstEnergyPVP", 1);
        GAMESTATE.championRoomSetting = new() { enable = true, cp = 400_000, vCp = 300_000 };
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_way_into_a_match_is_open_to_whom_it_was()
    {
        List<string> found = [];
        Dictionary<string, string> usual = [];
        // Who has all must stay first, as his answers become the usual ones that the others are
        // measured by.
        foreach (var (who, prepare) in new (string, Action)[]
        {
            ("Who has all", null), ("Who has never fought", static () => WKEncryptedData.SetInt("PvP1Played", 0)), ("Who is weak", static () => Grow(60_000)),
            ("Who is tired", static () => ItemManager.SetPVPEnergy(-ItemManager.GetPVPEnergy())),
            ("Who has no gold", static () => DecodeData.Set(GAMESTATE.GOLD, 900)), ("Who has no crystals", static () => DecodeData.Set(GAMESTATE.CRYSTAl, 0)),
            ("Who has begun five times in the super league", static () => Start(5)), ("Who has begun ten times in the super league", static () => Start(10)),
            ("Who has won much", static () => WKEncryptedData.SetInt("noCombatPlay", 1)), ("Who has won too much", static () => WKEncryptedData.SetInt("noBetPlay", 1)),
            ("While ships are drawn", static () => PVPRandomModeController.Init(isOnline: true, 3_600_000)),
        })
        {
            found.Add(who);
            List<(string Way, string Said)> told = [];
            foreach (var way in ways)
            {
                // Done anew for every way, since the one before may have spent or changed
                // something. Only then is the one thing taken away, or Furnish would give it back.
                Furnish();
                prepare?.Invoke();
                var said = Go(way.Split(" > "));
                // TryAdd succeeds for the first player alone, so all of his answers are listed;
                // for the others only those that differ.
                if (usual.TryAdd(way, said) || usual[way] != said)
                    told.Add((way, said));
            }
            // Ways with the same answer share one line, with the answer at its end.
            found.AddRange(told.GroupBy(static one => one.Said).Select(static same => $"    {string.Join(" | ", same.Select(static one => one.Way))}: {same.Key}"));
        }
        Kept.Check("Matches", "Ways in", found);
    }

    static void Furnish()
    {
        WKEncryptedData.SetInt("PvP1Played", 1);
        ItemManager.SetSkinActive(1, 2);
        Grow(500_000);
        // The call takes a change and not a new value: with 30 left it adds 70, and the negative
        // of what is there makes it 0.
        ItemManager.SetPVPEnergy(100 - ItemManager.GetPVPEnergy());
        DecodeData.Set(GAMESTATE.GOLD, 50_000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 50);
        Start(0);
        PVPFeeManager.ResetPastDay();
        PVPRandomModeController.Init(isOnline: false, 3_600_000);
    }

    /// <summary>
    /// Sets the stored value and the one in memory together, so that both tell the same power.
    /// </summary>
    static void Grow(int power) => WKEncryptedData.SetInt("CombatPower", ItemManager.combatPower = power);

    static void Start(int times)
    {
        foreach (var kind in new[] { DuelKind.Two, DuelKind.Four, DuelKind.Teams })
            DecodeData.Set(GAMESTATE.REMAIN_SUPER_LEAGUE + kind.Number, times);
    }

    string Go(string[] presses)
    {
        game.Load(UIMultiplayer.Scene);
        game.Run(0.5);
        // Old windows and the last message have to go first, or Said could report what an earlier
        // way has left.
        game.CloseAll();
        ToastManager.Instance.textToast.Text = "";
        foreach (var words in presses)
        {
            // Only digits count: "12345" is typed, while "1,000" has a comma and "1 vs 3" has
            // spaces, so these are pressed.
            if (words.All(char.IsDigit))
            {
                UIDialogJoin.Instance.inputCode.Text = words;
                continue;
            }
            // The way ends early if the next button is not there, and the answer is what the
            // screen says instead.
            if (PageText.Find(words) is not { } button)
                return Said();
            game.Press(button);
            game.Run(0.5);
        }
        if (!WaitScene.IsLeaving && Scenes.Current == UIMultiplayer.Scene)
            return Said();
        Assert.True(game.RunUntil(static () => !WaitScene.IsLeaving, 5));
        if (!PvPGameFlowHandler.hasInstance || PvPGameFlowHandler.Instance.Config is not { } config || !Scenes.Current.StartsWith("Room", StringComparison.Ordinal))
            return $"→ {Scenes.Current}";
        // Of a room code only the part above the last five digits is written: 1712345 gives 17 and
        // 12345 gives 0.
        var asked = $"→ {config.pvpType} of {config.maxPlayer}, {(config.bet == 0 ? "free" : $"{config.bet} {config.betType}")}{(config.password == "" ? "" : $", by code {int.Parse(config.password) / 100_000}…")}, {config.roomDelayTime} s{(config.pvpType == PVPType.PvPCoUp || WKEncryptedData.GetInt("PvP1Played") > 0 ? "" : ", no duel for what it opens")}{(ItemManager.GetSpaceshipSkinIndex(1) == 0 ? ", in plain looks" : "")}";
        asked += ItemManager.isPvpFullSkill ? ", all skills" : "";
        // Leaves the room, so that the next way starts without one. The skills are noted before
        // this.
        PvPGameFlowHandler.Instance.LeaveRoom(null);
        game.Run(0.5);
        return asked + (ItemManager.isPvP22Invite ? ItemManager.isRedTeam ? ", red" : ", blue" : "");
    }

    /// <summary>
    /// A message goes before a window, and with neither the answer is "nothing". A page that ends
    /// with the words for leaving without reward is told briefly as a video.
    /// </summary>
    static string Said() => ToastManager.Instance.textToast.Text is { Length: > 0 } told ? $"\"{told}\"" : PopupManager.Instance.Top == null ? "nothing"
        : PageText.Now(12) is var page && page.EndsWith("LEAVE WITHOUT REWARD", StringComparison.Ordinal) ? "a video" : page;
}
