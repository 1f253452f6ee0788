namespace Torvane;

/// <summary>
/// What the room says, around the field: how many still fly, the first three and the
/// player himself, who falls by whose hand, and the wave that must be reached in time.
/// </summary>
public sealed partial class UISurvivalGame : Component
{
    const int Leaders = 3, Mates = 4, Warned = 9, NameLength = 10;
    const float PollTime = 5;

    /// <summary>That so few are left is called out.</summary>
    static readonly int[] few = [10, 5, 3, 2];

    /// <summary>The pictures of <see cref="TrapType"/>.</summary>
    static readonly string[] traps = ["rocket", "explosion", "poison", "laser", "web", "ghost", "gift", "totem", "wall", "black-hole"];

    public SurvivalSmoothAlive SurvivalSmoothAlive;
    public SurvivalFeed feed;
    public Label alivePlayer, maxPlayer, target, banner, trapMessage;
    public Image trapIcon;
    public SceneObject goal, trap, waiting;
    public SurvivalProgress progress;

    /// <summary>The first three and the player, or his squad; and the leading squad.</summary>
    public SurvivalBoard board, leaders;

    CountDownClockSurival clock;
    Vector2 bannerPlace;
    int currentRestrictWave = -1, lastAlive;
    bool forceStop;

    public static string FormatName(string name) =>
        SyncDataUtil.ShownName(name) is { Length: > NameLength } shown ? shown[..NameLength] : SyncDataUtil.ShownName(name) ?? "";

    public static string FormatWave(int wave) => $"{wave:00}";

    protected override void OnBegin() => bannerPlace = banner.Transform.LocalPosition;

    public void UpdateBattleInfo(SurvivalRoom room)
    {
        SurvivalSmoothAlive.UpdateData(room.alive <= 1 || alivePlayer.Text == "" ? 0 : PollTime, room.alive, (value, _) =>
        {
            if (alivePlayer.Text == FormatWave(value))
                return;
            alivePlayer.Text = FormatWave(value);
            alivePlayer.Transform.PunchScale(0.15f, 0.3f, 4);
        });
        if (few.Any(count => room.alive <= count && count < lastAlive) && room.alive > 1 && !waiting.ActiveSelf)
        {
            alivePlayer.Tint = Ink.Gold;
            Announce(Text("txt_pilots_left", room.alive), alivePlayer.Transform);
        }
        lastAlive = room.alive;
        maxPlayer.Text = $"/ {room.Players.Count}";
        if (room is PvPSurvivalSquadRoom squads)
            ShowSquads(squads);
        else
            ShowPlayers(room.Players);
        UpdateWave();
    }

    /// <summary>How far the player is, also between two looks at the room.</summary>
    public void UpdateWave()
    {
        if (currentRestrictWave > 1)
            progress.OnUpdateProgess(SurvivalManager.GetMyWave, currentRestrictWave);
    }

    /// <summary>The first three; the last row is the player's own, where he is not among them.</summary>
    void ShowPlayers(IReadOnlyList<PvPSurvivalUser> players)
    {
        for (var i = 0; i < Leaders; i++)
            board.Show(i, players.ElementAtOrDefault(i), i + 1);
        var own = players.ToList().FindIndex(SurvivalManager.IsMe);
        board.Show(Leaders, own >= Leaders ? players[own] : null, own + 1);
    }

    void ShowSquads(PvPSurvivalSquadRoom room)
    {
        var rank = SurvivalManager.GetMyRankSquad(room.users);
        board.Write(0, Text(() => $"{Text("title_squad")}  #{rank}"), Ink.Gold);
        leaders.Host.SetActive(rank != 1); // his own squad is there already
        leaders.Write(0, "#1", Ink.Ice);
        var first = room.users.Where(user => user.tId == room.users[0].tId).ToArray();
        for (var i = 0; i < Mates; i++)
        {
            board.Show(i + 1, SurvivalManager.Mates.ElementAtOrDefault(i));
            leaders.Show(i + 1, first.ElementAtOrDefault(i));
        }
    }

    /// <summary>The same wave is counted once.</summary>
    /// <param name="whenOver">Hears which wave should have been reached.</param>
    public void CheckTriggerCountdown(SurvivalRoom room, Action<int> whenOver)
    {
        if (forceStop || room.restrictWave == currentRestrictWave || room.restrictWave < 1 || room.restrictTime <= 0)
            return;
        var wave = currentRestrictWave = room.restrictWave;
        if (clock == null)
            clock = CountDownClockSurival.CreateClockInstance(false);
        clock.StartCountDown(ItemManager.ConvertTimestampToUTCtime(room.restrictTime), left =>
        {
            var isLate = SurvivalManager.GetMyWave < wave;
            target.Text = left[3..];
            target.Tint = !isLate
                ? Ink.Green
                : TimeSpan.Parse(left, System.Globalization.CultureInfo.InvariantCulture).TotalSeconds <= Warned ? Ink.Danger
                : Ink.Gold;
        }, () => whenOver(wave));
        if (wave <= 1)
            return;
        var isAhead = SurvivalManager.GetMyWave >= wave;
        goal.SetActive(isAhead && !waiting.ActiveSelf);
        if (!isAhead)
            Announce(Text("txt_reach_wave", wave), goal.Transform);
        UpdateWave();
    }

    /// <summary>It is read in the middle, and then flies to where it stays.</summary>
    void Announce(string text, Transform place)
    {
        const float Stays = 1.5f, Flies = 0.5f, Small = 0.3f;
        banner.Text = text;
        banner.Host.SetActive(true);
        Tweens.Stop(banner.Transform);
        (banner.Transform.LocalPosition, banner.Transform.LocalScale) = (bannerPlace, new(1));
        Tweens.Sequence(banner.Transform).Append(banner.Transform.PunchScale(0.2f, 0.3f, 4)).AppendWait(Stays)
            .Append(banner.Transform.MoveTo(place.Position, Flies).With(Ease.InOutSine))
            .Join(banner.Transform.ScaleTo(Small, Flies)).Append(() =>
            {
                banner.Host.SetActive(false);
                goal.SetActive(currentRestrictWave > 1 && !waiting.ActiveSelf);
            });
    }

    public void StopCountdownTime()
    {
        forceStop = true;
        if (clock != null)
            clock.Host.Destroy();
    }

    public void ShowTrapMessage(string text, int trapId, Color color)
    {
        const float Stays = 2.5f;
        (trapMessage.Text, trapMessage.Tint) = (text, color);
        trapIcon.Picture = IconOf(trapId);
        trap.SetActive(true);
        trap.Transform.PunchScale(0.15f, 0.3f, 4);
        Tweens.Stop(trap);
        Tweens.Wait(trap, Stays).Then(() => trap.SetActive(false));
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_DANGER);
    }

    /// <summary>The player is out, and his squad flies on. No wave waits for him.</summary>
    public void ShowWaiting()
    {
        waiting.SetActive(true);
        goal.SetActive(false);
    }

    internal static Picture IconOf(int trapId) => Atlas.Load("rivals/attacks/" + traps[Math.Clamp(trapId, 1, traps.Length) - 1]);
}

/// <summary>Who has fallen, and by whose trap: two lines at a time, which go by themselves.</summary>
public sealed class SurvivalFeed : Component
{
    const float Stays = 3;

    public Label[] lines;

    readonly Queue<PvPSurvivalUser> deadPlayerQueue = [];
    readonly double[] until = new double[2];

    public void Enqueue(PvPSurvivalUser user) => deadPlayerQueue.Enqueue(user);

    protected override void OnFrame()
    {
        for (var i = 0; i < lines.Length; i++)
        {
            if (Time.Now < until[i])
                continue;
            var isNew = deadPlayerQueue.TryDequeue(out var user);
            lines[i].Transform.Parent.Host.SetActive(isNew);
            if (!isNew)
                continue;
            // Many at once pass by quickly.
            until[i] = Time.Now + Stays / (1 + deadPlayerQueue.Count / 4f);
            lines[i].Text = string.IsNullOrEmpty(user.kN)
                ? UISurvivalGame.FormatName(user.name)
                : $"{UISurvivalGame.FormatName(user.kN)}  >  {UISurvivalGame.FormatName(user.name)}";
        }
    }
}
