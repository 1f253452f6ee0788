using System.Globalization;

namespace Torvane;

/// <summary>
/// A level on the campaign map: open or locked, with the stars won there and the friends who have come as far. A locked one shows what it will bring.
/// </summary>
public partial class LevelItem : Component
{
    static readonly Vector2 starPlace = new(0, -15);

    public int level;

    /// <summary>Open to the player.</summary>
    public bool active = true;

    public Image img;

    /// <summary>How it looks while it is locked, when it is open, and once all its stars are won.</summary>
    public Picture deActive, activeSprite, completeSprite;

    public Label mesh;
    public Icon padlock;

    /// <summary>What opens for the player here, if anything does.</summary>
    public SceneObject prize;

    /// <summary>The boss that waits here, if one does and the player has seen the place.</summary>
    public Portrait boss;

    public Template star, obMove;
    public Button btnLevel;
    public Transform mTransform;

    /// <summary>How far the player has come.</summary>
    public int passlevel;

    StarOfLevel stars;

    /// <summary>The difficulties that the player has beaten here, 0 to 3: each is a star.</summary>
    public int Passed => DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + level, 1);

    protected override void OnWake()
    {
        mTransform = Transform;
        passlevel = ItemManager.PlayerLevel;
        btnLevel.Clicked += ClickLevel;
    }

    protected override void OnBegin()
    {
        ScrollItem();
        stars = star.Make<StarOfLevel>(starPlace, parent: mTransform);
        stars.Show(Passed);
    }

    /// <summary>Shows the level as it is to the player now, and marks it where he goes on.</summary>
    public void ScrollItem()
    {
        active = passlevel >= level;
        if (!active)
            ForgetStars();

        var isNext = level == passlevel;
        if (isNext && level < SyncDataUtil.MAX_LEVEL)
        {
            WKEncryptedData.SetInt("PassCampaign" + level, 0);
            ForgetStars();
        }
        ShowState(active);
        if (ItemManager.isBackSelectLV ? level == ItemManager.levelShowRecommend : level == UIChooseLevel.instance.levelAhead)
            SetFxSelect();
    }

    /// <summary>Comes into view, or leaves it.</summary>
    public void SetSeen(bool isSeen)
    {
        Host.SetActive(isSeen);
        if (isSeen && boss == null && level % LevelManager.BossEvery == 0 && level >= passlevel)
            AddBoss();
    }

    /// <summary>To put one together takes a while, and there are fifty.</summary>
    void AddBoss()
    {
        // On the left: buttons cover the right edge.
        btnLevel.Add(Portrait.OfBoss(LevelOutlook.BossOf(level), 190, 140).At(-134, 84).Out(out boss));
        boss.Transform.SiblingIndex = padlock.Transform.SiblingIndex + 1;
        boss.look = padlock.Host.ActiveSelf ? shadow : null;
    }

    public void SetFxSelect()
    {
        var effect = UIChooseLevel.instance.fxSelectLV;
        effect.SetParent(mTransform, keepWorld: false);
        effect.LocalScale = Vector2.One;
        effect.LocalPosition = UIChooseLevel.instance.posFxSelect;
    }

    public void ClickLevel()
    {
        if (!EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyCampaign))
        {
            PopupBonusEnergy.Show(ItemManager.costEnergyCampaign);
            return;
        }
        if (WKLoadBundle.DownloadByLevel(level, GoOn))
            return;
        Log.Info("ClickLevel:" + Passed);
        GameManager.difficultLevelCampaign = Math.Min(Passed, CampaignDifficulty.Crazy);
        if (active)
            GoPlayScene();
        else
            Refuse();

        void GoOn(bool isLoaded)
        {
            if (isLoaded)
                ClickLevel();
        }
    }

    void GoPlayScene()
    {
        AnalysticManager.LogEvent_SellectContent(ContentType.Campaign, GameManager.difficultLevelCampaign.ToString(CultureInfo.InvariantCulture));
        GameManager.levelScene = level;
        if (UIWelcomePaid.IsDue)
            UIWelcomePaid.Show(getVip: true, false, false, showAtChooseLevel: true);
        else
            UICustomItem.Show(false);
    }

    void Refuse()
    {
        Tweens.Stop(padlock.Transform);
        padlock.Transform.LocalRotation = 0;
        padlock.Transform.PunchTurn(18, 0.45f, 9);
        ToastManager.Show(Text("msg_pass_x_lv_campaign_first", level - 1));
    }

    void ShowState(bool isOpen)
    {
        img.Picture = !isOpen ? deActive : Passed > CampaignDifficulty.Crazy ? completeSprite : activeSprite;
        mesh.Text = isOpen ? level.ToString(CultureInfo.InvariantCulture) : "";
        padlock.Host.SetActive(!isOpen);
        btnLevel.Sound = isOpen ? null : "Error";
        if (prize != null)
        {
            prize.SetActive(!isOpen);
            btnLevel.Host.Get<Tip>().On = !isOpen;
        }
        if (boss == null)
            return;
        boss.Host.SetActive(level >= passlevel);
        boss.look = isOpen ? null : shadow;
    }

    /// <summary>A level that is still to be won has none, which the store takes for one.</summary>
    void ForgetStars()
    {
        if (Passed != 0)
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, 0);
    }
}
