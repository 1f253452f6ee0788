/*
 * Lets the player page through the campaign's bosses and fight one again at a chosen difficulty.
 * ChangeBossView sets indexBossView, slides the portrait in and calls Refresh, which redraws
 * everything that depends on the boss, while OnFrame keeps the waiting times current. ClickPlay
 * checks energy, discovery and earlier stars, then goes to Play directly or through a video if the
 * boss still rests. Indexes of bosses count from 0, but difficulties and the boss numbers handed
 * to other classes count from 1.
 */
namespace Torvane;

/// <summary>The bosses of the campaign to fight again, each at three difficulties: for a star each, gold, and crystals that hurt it from then on.</summary>
public partial class OnlyBossTypeManager : Component
{
    const int Easy = 1, Hard = 3, LastBoss = 50, LastWithoutPack = 7;
    const float Aside = 720, SlideTime = 0.4f;

    public static OnlyBossTypeManager instance;

    /// <summary>
    /// Indexed by difficulty - 1. The names also serve as keys under which BattleFare keeps a turn,
    /// so PlayAfterVideo and OnBegin must build them alike.
    /// </summary>
    static readonly PlacementName[] places = [PlacementName.BossEasy, PlacementName.BossMedium, PlacementName.BossHard];
    static readonly Look grey = new() { Grey = 0.85f };
    static readonly Look shadow = new() { Tint = new(0.05f, 0.08f, 0.2f) };

    public UIRewardBoss uiRewardBoss;
    public Label txtLevelBoss, txtNameBoss;
    public IconButton next, back;
    public Icon[] stars = new Icon[Hard];
    public BossTile[] tiles = new BossTile[Hard];
    public Icon defeatedBoss;
    public Element stage;
    public Button btnBossPack;
    public MainButton btnPlay;

    /// <summary>What the chosen boss carries.</summary>
    public ItemCell treasure;

    /// <summary>The chosen one, from 0.</summary>
    public int indexBossView;

    /// <summary>A boss slides in, and no other one can be chosen.</summary>
    public bool checkClick;

    /// <summary>
    /// The key is the boss from 0. Portraits are hidden rather than thrown away, so paging back
    /// reuses them.
    /// </summary>
    readonly Dictionary<int, Portrait> bossListView = [];
    /// <summary>
    /// The real time at which OnFrame next updates the tiles; 0 makes it do so in the next frame.
    /// </summary>
    double nextSecond;

    /// <summary>The campaign levels that end with a boss.</summary>
    public static int[] Levels { get; } = [.. Enumerable.Range(1, LastBoss).Select(static boss => boss * LevelManager.BossEvery)];

    /// <summary>The stars of all bosses that the player has met.</summary>
    public static (int Won, int All) Stars
    {
        get
        {
            // Three bosses met give All = 9, whatever was won against them.
            var met = Levels.Where(static level => level <= DecodeData.Get(GAMESTATE.LEVEL_BOSS)).ToArray();
            return (met.Sum(StarsOf), met.Length * Hard);
        }
    }

    /// <summary>The level of the last boss that the player has met, or of the first.</summary>
    public static int LastMet => Levels.LastOrDefault(static level => level <= DecodeData.Get(GAMESTATE.LEVEL_BOSS), Levels[0]);

    int Level => Levels[indexBossView];

    /// <summary>What one wants to fight next: the first difficulty without a star, else the hardest that does not rest.</summary>
    int Next => StarsOf(Level) is < Hard and var won
        ? won + 1
        : Enumerable.Range(Easy, Hard).LastOrDefault(difficulty => LeftOf(difficulty) <= TimeSpan.Zero, Hard);

    /// <summary>
    /// The count doubles as progress through the difficulties: 2 means that easy and medium are
    /// done.
    /// </summary>
    public static int StarsOf(int level) => WKEncryptedData.GetInt("StarBoss" + level);

    public static bool HasAllStars(int level) => StarsOf(level) >= Hard;

    public void ClickNext() => ChangeBossView(1);

    public void ClickBack() => ChangeBossView(-1);

    /// <param name="change">1 for the next one, -1 for the one before, 0 at first.</param>
    public void ChangeBossView(int change)
    {
        if (checkClick)
            return;
        if (change == 0)
        {
            // Refresh and WhyClosed compare with this copy of the progress, so it must be set
            // before Refresh runs.
            ItemManager.lvBossSee = DecodeData.Get(GAMESTATE.LEVEL_BOSS);
            // A boss asked for by a quest, counted from 1, comes before the last one met, and is
            // cleared below so that it counts once. With no boss met the result is -1, which the
            // clamp turns into 0.
            indexBossView = (ItemManager.levelBossQuest > 0 ? ItemManager.levelBossQuest : ItemManager.lvBossSee / LevelManager.BossEvery) - 1;
            ItemManager.levelBossQuest = 0;
        }
        var before = indexBossView;
        indexBossView = Math.Clamp(indexBossView + change, 0, Levels.Length - 1);
        back.Host.SetActive(indexBossView > 0);
        next.Host.SetActive(indexBossView < Levels.Length - 1);
        // ViewOf makes the portrait here, before Refresh looks it up in bossListView without a
        // check.
        Slide(bossListView, before, indexBossView, change, ViewOf(indexBossView));
        Refresh();
    }

    /// <summary>Fights the chosen boss, if the player has come so far. A boss that rests can be woken by a video.</summary>
    /// <param name="difficulty">From 1.</param>
    public void ClickPlay(int difficulty)
    {
        // Concerns only the fiftieth boss above easy. With lv200md at 1, medium and hard are held
        // back; at 2, only hard; at 3, neither. The stored flag test_b200 lifts the bar.
        if (difficulty > Easy && indexBossView == LastBoss - 1 && GameplayConfig.instance.lv200md <= difficulty - 1 && !WKEncryptedData.GetBool("test_b200"))
        {
            ToastManager.Show(Text("msg_coming_soon"));
            return;
        }
        if (!EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyCampaign))
        {
            PopupBonusEnergy.Show(ItemManager.costEnergyCampaign);
            return;
        }
        if (WhyClosed(difficulty) is { } reason)
        {
            if (ItemManager.lvBossSee < Level)
                ToastManager.Show(reason);
            else
                DialogConfirm.Show(reason);
            return;
        }
        // Level and place are read now, so the fight after a video is the one that was clicked,
        // even if indexBossView changes meanwhile.
        var (level, place) = (Level, places[difficulty - 1]);
        AnalysticManager.VideoPopupClick(place);
        if (LeftOf(difficulty) <= TimeSpan.Zero)
            Play(level, difficulty);
        else
            RewardVideo.Play(place, PlayAfterVideo(level, difficulty));
    }

    public void ClickPlayNext() => ClickPlay(Next);

    public void ClickShowInfoCrawl() => DialogConfirm.Show(Text("txt_boss_crystals"));

    public void ClickTreasure() => UIItemInfo.Show(BossTreasure.Of(indexBossView + 1));

    public void ClickBossPack() => DialogBossPack.Show(PackOf(indexBossView), Refresh, null);

    protected override void OnWake() => instance = this;

    protected override void OnBegin()
    {
        // Turns are given back before the first ChangeBossView, so that its Refresh already sees
        // the woken bosses.
        for (var difficulty = Easy; difficulty <= Hard; difficulty++)
            foreach (var (boss, _) in BattleFare.TurnsBack($"{places[difficulty - 1]}"))
                DialogBossCampaign.Wake(boss, difficulty); // the program did not survive the fight for which a video was seen
        ChangeBossView(0);
        ChangeMiniBossView(0);
    }

    protected override void OnFrame()
    {
        // Real time is used, and twice a second is enough for a countdown.
        if (Time.Real < nextSecond)
            return;
        nextSecond = Time.Real + 0.5;
        for (var i = 0; i < tiles.Length; i++)
        {
            tiles[i].ShowWait(LeftOf(i + 1));
            tiles[i].Chosen = i + 1 == Next && !btnPlay.IsClosed;
        }
        btnPlay.icon.Host.SetActive(LeftOf(Next) > TimeSpan.Zero); // a video comes first
    }

    /// <summary>Each first boss of four has a pack, once it is beaten.</summary>
    static int PackOf(int boss) => boss % 4 == 0 && boss < 40 ? boss / 4 + 1 : 0;

    static IEnumerator<Wait> PlayAfterVideo(int level, int difficulty)
    {
        yield return Wait.Frame;
        AnalysticManager.VideoWatched(places[difficulty - 1]);
        // Play pays the energy first; then the turn is noted with the boss's number from 1, which
        // OnBegin hands to Wake if the turn comes back.
        Play(level, difficulty);
        BattleFare.TakeTurn($"{places[difficulty - 1]}", level / LevelManager.BossEvery);
    }

    static void Play(int level, int difficulty)
    {
        // The enum counts from 0 and the sortie from 1: medium is 1 here and 2 in the next line.
        AnalysticManager.BossMode((TypeBossMode)(difficulty - 1), level);
        Sortie.Renew(level).bossDifficulty = difficulty;
        Enter("LoadingBoss", ItemManager.costEnergyCampaign);
    }

    static void Enter(string scene, int energy)
    {
        // Nothing is checked here, so callers must have made sure of the energy before.
        BattleFare.Pay(energy);
        WaitScene.LoadScene(scene);
    }

    /// <summary>
    /// Zero or less means that the boss is ready at this difficulty.
    /// </summary>
    TimeSpan LeftOf(int difficulty) => DialogBossCampaign.ReadyIn(indexBossView + 1, difficulty);

    /// <summary>
    /// Null means open. With one star medium is open (1 &gt;= 1), while hard is not (1 &gt;= 2) and
    /// asks for medium first. With no star both ask for easy.
    /// </summary>
    string WhyClosed(int difficulty) =>
        ItemManager.lvBossSee < Level ? Text("msg_boss_not_discovered")
        : StarsOf(Level) >= difficulty - 1 ? null
        : Text(StarsOf(Level) == 0 ? "msg_defeat_boss_easy" : "msg_defeat_boss_medium", indexBossView + 1);

    /// <summary>
    /// Needs the portrait of indexBossView to be in bossListView already.
    /// </summary>
    void Refresh()
    {
        var (level, won) = (Level, StarsOf(Level));
        var isMet = ItemManager.lvBossSee >= level;
        txtLevelBoss.Text = Text(() => $"{Text("txt_boss_x", level / LevelManager.BossEvery)} · {Text("txt_level_x", level)}");
        txtNameBoss.Text = isMet ? Text("txt_boss_name" + (indexBossView + 1)) : "???";
        bossListView[indexBossView].look = isMet ? null : shadow;
        for (var i = 0; i < Hard; i++)
        {
            stars[i].Set(i < won ? "star" : "star-empty");
            // The key joins difficulty and level: difficulty 2 at level 40 reads "CrystalDrop240".
            tiles[i].Show(i < won, WKEncryptedData.GetInt($"CrystalDrop{i + 1}{level}"),
                SyncDataUtil.maxValueCr[indexBossView], CrystalDrop.ChanceOfRematch(i + 1));
            tiles[i].play.IsClosed = WhyClosed(i + 1) != null;
            tiles[i].face.Look = tiles[i].play.IsClosed ? grey : null;
            if (LeftOf(i + 1) > TimeSpan.Zero)
                AnalysticManager.VideoPopupShow(places[i]);
        }
        btnPlay.IsClosed = !isMet;
        // Waiting times and the chosen tile still belong to the boss before, so OnFrame must not
        // wait out its half second.
        nextSecond = 0;
        defeatedBoss.Host.SetActive(OnlineQuestManager.IsBossCounted(indexBossView + 1));
        uiRewardBoss.CheckRewardBoss(indexBossView, won);
        var carried = BossTreasure.Of(indexBossView + 1);
        treasure.Host.SetActive(carried != null);
        if (carried != null)
        {
            carried.ShowIn(treasure);
            treasure.amount.Text = carried.Pieces;
        }
        // Index 0 has pack 1 and index 8 has pack 3 (8 / 4 + 1); index 5 or 40 has none. The
        // player must be past the boss's level and at least at level 8, and the pack's stored
        // value must still be 0.
        var pack = PackOf(indexBossView);
        btnBossPack.Host.SetActive(!GAMESTATE.CHINA_VERSION && pack > 0 && ItemManager.PlayerLevel > Math.Max(level, LastWithoutPack)
            && WKEncryptedData.GetInt("BossPack" + pack) == 0);
    }

    /// <summary>Made when it is first seen.</summary>
    Portrait ViewOf(int boss)
    {
        if (bossListView.TryGetValue(boss, out var view))
            return view;
        stage.Add(view = Portrait.OfBoss($"{LevelManager.Bosses}{Levels[boss]}-1", 520, 330));
        return bossListView[boss] = view;
    }

    void Slide(Dictionary<int, Portrait> all, int before, int now, int change, Portrait view)
    {
        if (change != 0 && before != now && all.TryGetValue(before, out var old))
            old.Host.SetActive(false);
        view.Host.SetActive(true);
        // The next boss comes from the right (+720) and the one before from the left (-720). At
        // the opening it stands in the middle at once.
        view.Rect.AnchoredPosition = new(change * Aside, 0);
        if (change == 0)
            return;
        // Locks paging in both views until the slide ends. The tween is unscaled, so a changed
        // time scale does not hold the lock longer.
        checkClick = true;
        view.Rect.AnchoredMoveXTo(0, SlideTime).With(Ease.OutQuad).Unscaled().Then(() => checkClick = false);
    }
}
