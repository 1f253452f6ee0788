namespace Torvane;

/// <summary>
/// The result of a level: what it brought, what comes along with it, and the ways on. The battle's screen has one for a win and one for a loss.
/// Gold, stars and the next level were settled before it comes; the smaller rewards it settles itself.
/// </summary>
public partial class UIEndgameController : Singleton<UIEndgameController>
{
    public bool isWin;

    /// <summary>The ways on, which come a moment later.</summary>
    public SceneObject ui;

    public SceneObject btnHome, btnUpgrade;
    public Button btnShare;
    public Label txtTime, txtTotalGold, txtMode, txtLevel, txtBeatUser, txtGoldBoss;

    /// <summary>How the level's next star is won.</summary>
    public SceneObject nextStar;
    public Label txtNextStar;

    /// <summary>What the next stage of the endless mode is flown for.</summary>
    public Tile nextStage;

    /// <summary>How far the best endless run of this stage has come.</summary>
    public RollNumber bestWave;

    public UIRecommendInGame strongerShip;

    bool isSettled;

    static UIGameplay Screen => UIGameplay.instance;

    /// <summary>The level's stars, one for each difficulty. Who wins has one.</summary>
    static int StarsWon => Math.Max(1, DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + GameManager.levelScene));

    static bool IsTutorial => GameContext.Instance.isTutorial;

    static bool IsCampaign => Mode.IsLevel;

    static BattleMode Mode => GameManager.Instance.Mode;

    /// <summary>Who has won a stage stands before the next one already.</summary>
    int StageFlown => EndlessLevelGenerator.GetSaveMileStone - (isWin ? 1 : 0);

    static int WaveReached => LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0;

    protected override void OnEnabled()
    {
        _instance = this;
        Screen.bgDark.SetActive(true);
        WriteFigures();
        Celebrate();
        if (IsCampaign)
            ChooseFollowUp();
        else
            ShowUIButton();
        if (IsCampaign && !IsTutorial)
            RecommendShip();
        if (!isSettled)
            Settle();
    }

    protected override void OnDisabled()
    {
        DeactiveAll();
        CrossAdsManager.HideFloatAds();
    }

    public void DeactiveAll()
    {
        txtTime.Text = txtTotalGold.Text = "0";
        ui.SetActive(false);
        if (Screen != null)
            Screen.bgDark.SetActive(false);
    }

    /// <summary>Once in a battle, and in the frame that settled its gold: who quits now has all of it or nothing.</summary>
    void Settle()
    {
        isSettled = true;
        GameManager.Instance.UpdateEndingGameProfile(isWin);
        SoundManager.instance.PlayMusic(isWin ? GAMESTATE.MUSIC_VICTORY2 : GAMESTATE.MUSIC_DEFEAT, false);
        HideForBeginners();
        GameManager.Instance.ReUpdateSkin();
        ShowCaught();
        if (Mode.IsEndless)
            SettleStage();
        if (!IsTutorial)
            NewQuestManager.CountBattle(Mode.Kind);
        if (!IsCampaign)
            return;
        NewbieEventManager.ShowRandomLetter(isWin, false, null);
        if (isWin)
            SettleWin();
        else
            SettleLoss();
    }

    void WriteFigures()
    {
        txtMode.Text = DifficultyTile.NameOf(GameManager.difficultLevelCampaign);
        txtMode.Transform.Parent.Host.SetActive(!Mode.IsEndless);
        txtLevel.Text = Mode.IsEndless ? Text("txt_stage_x", StageFlown) : Text("txt_level_x", GameManager.levelScene);
        bestWave.Host.SetActive(Mode.IsEndless && !isWin);
        if (Sortie.Now.isBest)
            bestWave.UpdateHighScore();
        SetBeatUser();
        ShowTime();
        ShowGoldTotal();
        if (nextStar == null)
            return;
        nextStar.SetActive(IsCampaign && StarsWon < CampaignDifficulty.Count && UICustomItem.HasStarsFor(StarsWon));
        if (nextStar.ActiveSelf)
            txtNextStar.Text = Text("txt_next_star", DifficultyTile.NameOf(StarsWon));
    }

    /// <summary>How many players have not come so far.</summary>
    void SetBeatUser()
    {
        var level = GameManager.levelScene;
        var waves = isWin ? level switch { 1 or 2 => 5, 3 => 7, 4 => 9, _ => 10 } : WaveReached - 1;
        var rate = Mode.IsEndless ? LoadDataJson.GetEndlessBeat(StageFlown, isWin ? int.MaxValue : WaveReached - 1)
            : level < 1 || IsTutorial || !IsCampaign ? 0 : LoadDataJson.GetCampaignBeat(level, GameManager.difficultLevelCampaign, waves);
        txtBeatUser.Transform.Parent.Host.SetActive(rate > 0);
        txtBeatUser.Text = Text("txt_you_beat_rate", Decimal(rate));
    }

    void ShowTime() => txtTime.Text = TimeController.Instance.timebonus.ToStringMMSS();

    /// <summary>Only a loss ever points to one.</summary>
    void RecommendShip()
    {
        const int LastLevelWithoutAds = 9;
        var ship = ShipRecommender.GetRecommendShip(GameManager.levelScene, GameManager.difficultLevelCampaign, ItemManager.startShip, isWin);
        if (ship > 0)
        {
            CrossAdsManager.HideFloatAds();
            strongerShip.ShowRecommend(ship);
        }
        else if (ItemManager.PlayerLevel > LastLevelWithoutAds)
        {
            CrossAdsManager.ShowFloatAds();
            btnShare.Host.SetActive(!isWin && Share.IsAvailable);
        }
    }
}
