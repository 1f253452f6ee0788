using System.Globalization;

namespace Torvane;

/// <summary>A level on the campaign map: open or locked, with the stars won there and the friends who have come as far.</summary>
public partial class LevelItem : Component
{
    const int MostDifficulty = 2;

    static readonly Vector2 starPlace = new(0, -15);

    public int level;

    /// <summary>Open to the player.</summary>
    public bool active = true;

    public Image img;
    public Picture deActive, activeSprite;
    public Label mesh;
    public SceneObject padlock;
    public Template star, obMove;
    public Button btnLevel;
    public Transform mTransform;

    /// <summary>How far the player has come.</summary>
    public int passlevel;

    /// <summary>The difficulties that the player has beaten here, 0 to 3: each is a star.</summary>
    public int Passed => DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + level, 1);

    protected override void OnWake()
    {
        mTransform = Transform;
        passlevel = DecodeData.Get(GAMESTATE.LEVEL, 1);
        btnLevel.Clicked += ClickLevel;
    }

    protected override void OnBegin()
    {
        ScrollItem();
        star.Make<StarOfLevel>(starPlace, parent: mTransform).Show(Passed);
    }

    /// <summary>Shows the level as it is to the player now, and marks it where he goes on.</summary>
    public void ScrollItem()
    {
        active = passlevel >= level;
        img.Picture = active ? activeSprite : deActive;
        mesh.Text = active ? level.ToString(CultureInfo.InvariantCulture) : "";
        padlock.SetActive(!active);
        if (!active)
            ForgetStars();

        var isNext = level == passlevel;
        if (isNext && level < SyncDataUtil.MAX_LEVEL)
        {
            WKEncryptedData.SetInt("PassCampaign" + level, 0);
            ForgetStars();
        }
        if (ItemManager.isBackSelectLV ? level == ItemManager.levelShowRecommend : isNext)
            SetFxSelect();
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
        SoundManager.PlayClick();
        if (!EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyCampaign))
        {
            PopupBonusEnergy.Show();
            return;
        }
        if (WKLoadBundle.DownloadByLevel(level, GoOn))
            return;
        Log.Info("ClickLevel:" + Passed);
        GameManager.difficultLevelCampaign = Math.Min(Passed, MostDifficulty);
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
        UICustomItem.Show(false);
    }

    void Refuse()
    {
        SoundManager.instance.PlaySoundUI("Error", isOneShot: true);
        Tweens.Stop(padlock.Transform);
        padlock.Transform.LocalRotation = 0;
        padlock.Transform.PunchTurn(18, 0.45f, 9);
    }

    /// <summary>A level that is still to be won has none, which the store takes for one.</summary>
    void ForgetStars()
    {
        if (Passed != 0)
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, 0);
    }
}
