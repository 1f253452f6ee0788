/*
 * Runs one player through waiting room and battle and keeps a list of what the game reports. Begin
 * readies the game where needed, Enter sets the player and opens the room, Do gives orders, and
 * Step has to be called for time to pass; Heard then hands over the notes. WaitingRoom and Battle
 * replace each other as the flow events ask. The record, the notes and the loading time are
 * static, so one copy of the game holds one such player.
 */
using System.Globalization;

namespace Torvane;

/// <summary>
/// One player's side of a match, without screens: a waiting room and a battle that only listen.
/// It is told everything in plain values, so that it can also stand in a second copy of the game.
/// </summary>
public static class MatchSide
{
    sealed class WaitingRoom : PvPRoomBehaviour
    {
        public override PvPPlayerData InitLocalPlayerData() => Mine();
        public override string CreateLevelData() => PvPLevelGenerator.Instance.ToJsonString();
        public override void OnReceivedSyncLevelDataEvent(string json) => PvPLevelGenerator.Instance.ParseLevelData(json);
        public override void OnDelayCountdownTick(int remainSeconds) => Show($"count {remainSeconds}");
        public override void OnPublishRoomToFindOtherPlayer() => Note("others may come");
        public override void OnLastReplayPlayerQuit(int countDownSeconds) => Show($"opens in {countDownSeconds}");
        public override void OnSubOrAddBetEvent(int betAmount, BetType betType) => Show($"stake of {betAmount}");
        public override void ShowVoteMode() => Show("a vote");
        public override void OnSomePlayerDataChangeEvent(IReadOnlyList<PvPPlayerData> listPlayerDatas, DataIn dataPlace) => ShowPlayers(listPlayerDatas, []);

        public override void OnGameFlowEvent(PvPGameFlowEvent eventType)
        {
            Note($"{eventType}");
            if (eventType == PvPGameFlowEvent.LoadingWaitingRoom)
                TellLoaded();
            // LoadBattle destroys this room, so it is put off with After instead of being run
            // inside the event that the room is still handling.
            if (eventType == PvPGameFlowEvent.StartLoadingGameScene)
                After(0, LoadBattle);
            if (eventType == PvPGameFlowEvent.Disconnected)
                Flow.LeaveRoom(null);
        }

        /// <summary>
        /// Called for the room's own event, and by Battle for the room that it opens on its way
        /// back, as that room was not yet there when the event came.
        /// </summary>
        public void TellLoaded() => After(0.1f, static () => Flow.FireGameEvent(PvPSyncDataCode.LoadRoomCompleted));
    }

    sealed class Battle : PvPGameBehaviour
    {
        float second;

        public override PvPPlayerData InitLocalPlayerData() => Mine();

        /// <summary>
        /// Tuples compare from left to right: the higher wave, then the higher waveTime, then the
        /// lower matchTime, which is why that one is negated. At equal waves and wave times, 40
        /// beats 45, since -40 &gt; -45. Full equality gives false.
        /// </summary>
        public override bool IsFirstHigherSecondResult(PvPPlayerData first, PvPPlayerData second) =>
            (first.wave, first.waveTime, -first.matchTime).CompareTo((second.wave, second.waveTime, -second.matchTime)) > 0;

        /// <summary>
        /// A gap of just ABOVE_WAVE_TO_WIN is enough, but both times must be past 30; exactly 30
        /// does not count yet.
        /// </summary>
        public override bool IsLoseSoFarCompareWithLeader(PvPPlayerData player, PvPPlayerData leader) =>
            leader.wave - player.wave >= PvPConst.ABOVE_WAVE_TO_WIN && player.matchTime > 30 && leader.matchTime > 30;

        public override void OnCountDownTickEvent(string left) => Show($"death {left}");
        public override void OnCountDownEndMatchTickEvent(string left) => Show($"clock {left}");
        public override void OnCountDownEndingMatchTickEvent(string left) => Show($"last {left}");
        public override void OnReplayDelayCountdownTick(int remainSeconds) => Show($"again in {remainSeconds}");
        public override void OnReplayRequest(int count) => Show($"asking: {count}");
        public override void OnSubOrAddBetEvent(int betAmount, BetType betType) => Show($"stake of {betAmount}");
        public override void OnChangeLeaderEvent(int positionIndex) => Show($"leader at {positionIndex}");
        public override void ShowMsgWaitOptPlaying(bool active) => Show($"others fly on: {active}");
        public override void ShowMsgWaitWhileCountdownResult(bool active) => Show($"others may overtake: {active}");

        public override void OnSomePlayerDataChangeEvent(IReadOnlyList<PvPPlayerData> listPlayerDatas, DataIn dataPlace, IReadOnlyList<PvPPlayerData> disconnectedPlayers) =>
            ShowPlayers(listPlayerDatas, disconnectedPlayers);

        public override void OnGameFlowEvent(PvPGameFlowEvent eventType)
        {
            Note($"{eventType}");
            // Win only says that the match has ended here, whoever won it.
            GameManager.state = Flow.PVPController.isMatchEnded ? GameManager.State.Win : GameManager.State.Playing;
            // For the waves only a comparison with 0 is noted: .NET seeds string hashes anew in
            // each process, so the number itself would differ between two copies of the game.
            if (eventType == PvPGameFlowEvent.StartGame)
                Note($"key {Flow.PVPController.privateKey} waves {PvPLevelGenerator.Instance.ToJsonString().GetHashCode(StringComparison.Ordinal) != 0}");
            if (eventType == PvPGameFlowEvent.LoadingWaitingRoom)
            {
                Host.Destroy();
                OpenRoom().TellLoaded();
            }
        }

        public override void OnLastOptHasLeaveRoom() => Note("the last one left");

        /// <summary>As the waves do: the record goes out each second.</summary>
        protected override void OnFrame()
        {
            // Time is added up only once the game has started, as || stops at the first true part.
            // After a fall waveTime stands still, but the record still goes out.
            if (!Flow.PVPController.isGameStarted || (second += Time.Delta) < 1)
                return;
            second = 0;
            if (record.life > 0)
                record.waveTime++;
            Flow.FireGameEvent(PvPSyncDataCode.GameDataChange, record);
        }
    }

    /// <summary>What has happened, and what the player only sees of it.</summary>
    static readonly List<(string What, bool IsShown)> notes = [];

    /// <summary>
    /// The same object as PvPGameManager.localPlayerData. Mine replaces it whenever a room or
    /// battle asks for its player, so orders change the current one and a new one starts again at
    /// wave 1 with life 3.
    /// </summary>
    static PvPPlayerData record;
    static string name;
    static int power;

    /// <summary>Seconds that the battle takes to load; below 0 it never does.</summary>
    static float loading;

    static PvPGameFlowHandler Flow => PvPGameFlowHandler.Instance;

    /// <summary>Makes the game ready to be stepped, if no test has done so.</summary>
    public static void Begin(string folder, int seed)
    {
        Frame.Reset();
        Files.Folder = folder;
        Content.Register(typeof(GameManager).Assembly);
        Rand.Seed(seed);
    }

    /// <summary>
    /// Name, power and loading time must be set before OpenRoom, because the room's player is built
    /// from them. Gold is brought to 5000 by handing over the difference: with 1200 there, 3800 is
    /// added.
    /// </summary>
    public static void Enter(Func<Action<byte[]>, Action<byte[]>> service, string id, int combatPower)
    {
        PvPPhotonEventHandler.Service = service;
        (name, power, loading) = (id, combatPower, 1);
        notes.Clear();
        GoldInapp.UpdateGold(5000 - DecodeData.Get(GAMESTATE.GOLD), CollectGold.Campaign, PVPType.PvP1vs1);
        WKEncryptedData.SetString("name", id);
        OpenRoom();
    }

    /// <summary>"play 2 1000", "wave 5 12", "fall", "loading 20", "replay", "leave".</summary>
    public static void Do(string order)
    {
        var words = order.Split(' ');
        int Number(int i) => int.Parse(words[i], CultureInfo.InvariantCulture);
        switch (words[0])
        {
            case "play":
                // A fourth word of any kind asks for teams. Without it, "play 2 1000" is one
                // against one, and another number of players means one against three.
                var isTeams = words.Length > 3;
                Flow.SetPhotoEventCallback(isTeams ? PVPMode.PVPTeam : PVPMode.PVPSingle);
                var type = isTeams ? PVPType.PvP2vs2 : Number(1) == 2 ? PVPType.PvP1vs1 : PVPType.PvP1vs3;
                var config = PvPGameConfig.CreateGameConfig(Number(1), Number(2), BetType.Gold, "", type, 3);
                config.roomFilters = [69];
                Flow.QuickPlay(config);
                break;
            case "wave":
                (record.wave, record.waveTime) = (Number(1), Number(2));
                Flow.FireGameEvent(PvPSyncDataCode.GameDataChange, record);
                break;
            case "fall":
                // Life is 0 before Death is fired, so whoever reads the record during the event
                // finds the player fallen.
                record.life = 0;
                Flow.FireGameEvent(PvPSyncDataCode.Death);
                break;
            case "loading":
                loading = Number(1);
                break;
            case "replay":
                Flow.Replay();
                break;
            case "leave":
                // The callback notes "home" first. A battle exists only if the player left from
                // there; it then gives way to a new room, while a player who left from the room
                // keeps the one he has.
                Flow.LeaveRoom(static () =>
                {
                    Note("home");
                    if (Scenes.FindPath("Battle") is not { } battle)
                        return;
                    battle.Destroy();
                    OpenRoom();
                });
                break;
        }
    }

    public static void Step() => Frame.Step();

    /// <summary>What is still being written ends.</summary>
    public static void End() => Frame.Quit();

    /// <summary>What happened since the last question; counts and whatever else the screens show is left out unless asked for.</summary>
    public static string Heard(bool withCounts)
    {
        // Shown notes that are left out here are cleared with the rest, so a later call cannot
        // bring them back.
        var heard = string.Join(", ", notes.Where(note => withCounts || !note.IsShown).Select(static note => note.What));
        notes.Clear();
        return heard;
    }

    /// <summary>Gold, energy, and PvP points.</summary>
    public static string Owned() => $"{DecodeData.Get(GAMESTATE.GOLD)} {ItemManager.GetPVPEnergy()} {DecodeData.Get(GAMESTATE.PVP_POINT)}";

    static void Note(string what) => notes.Add((what, false));

    static void Show(string what) => notes.Add((what, true));

    static void ShowPlayers(IEnumerable<PvPPlayerData> here, IEnumerable<PvPPlayerData> gone)
    {
        static string Tell(PvPPlayerData player) =>
            player == null ? "nobody" : $"{player.name} {player.wave}{(player.isDefeat ? " fell" : "")}{(player.teamId > 0 ? $" of team {player.teamId}" : "")}";

        // Reads, for example, "players: Ann 5 of team 1 + nobody without Bob 3 fell", where
        // "nobody" is a null entry.
        Show($"players: {string.Join(" + ", here.Select(Tell))}{string.Concat(gone.Select(static player => $" without {Tell(player)}"))}");
    }

    static WaitingRoom OpenRoom() => new SceneObject("Room") { new WaitingRoom() }.Place().Get<WaitingRoom>();

    static void LoadBattle()
    {
        Scenes.FindPath("Room").Destroy();
        var battle = new SceneObject("Battle") { new Battle() }.Place();
        // Below 0 the completion is never reported, which lets the others meet a player who does
        // not finish loading.
        if (loading >= 0)
            battle.Get<Battle>().After(loading, static () => Flow.FireGameEvent(PvPSyncDataCode.LoadGamePlayCompleted));
    }

    static PvPPlayerData Mine() => PvPGameManager.localPlayerData = record = new()
    {
        id = name, name = name, cp = power, life = 3, wave = 1, countryCode = "FR", pvpPoint = DecodeData.Get(GAMESTATE.PVP_POINT),
    };
}
