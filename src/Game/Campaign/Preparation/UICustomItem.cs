namespace Torvane;

/// <summary>
/// Prepares a campaign level or an endless run: how hard it is to be, and what the player takes along. Only when the battle begins he pays for it, so
/// he can leave in any way he likes.
/// </summary>
public partial class UICustomItem : SingletonPopup<UICustomItem>
{
    const int LastHeldLevel = 4;

    public Label txtLevelCampaign;
    public PriceTag txtEnergy;
    public MainButton btnStart;
    public Button btnClose;
    public bool isEndless;

    /// <summary>The player goes from here into the battle.</summary>
    public bool isClickPlay;

    /// <summary>They may be spent or bought in the popups over this one.</summary>
    int crystals;

    /// <summary>What is chosen here.</summary>
    Sortie sortie;

    internal override Action TabAction => InChildren<WeeklyQuestCard>() is { claim: { Host.Active: true } claim } ? claim.Click : null;

    static int Level => GameManager.levelScene;

    /// <summary>Who has lost one of the first levels, or won it, goes on playing, unless he lacks the energy for it.</summary>
    bool IsHeld => UIGameplay.instance != null && ItemManager.PlayerLevel <= LastHeldLevel && EnergyTimeManager.CheckEnoughEnergy(Energy);

    /// <summary>For the level in <see cref="GameManager.levelScene"/>, or for an endless run.</summary>
    public static void Show(bool isEndless)
    {
        var ui = Instance;
        ui.isEndless = isEndless;
        ui.ResetBoosters();
        if (isEndless)
            ui.ShowEndless();
        else
            ui.ShowCampaign();
        ui.ShowBoosters();
        ui.btnClose.Host.SetActive(!ui.IsHeld);
        ui.Fit();
        ui.Open();
    }

    public void ClickClose()
    {
        if (boosters.CloseKinds() || IsHeld)
            return;
        if (UIGameplay.instance == null)
            base.Hide();
        else
            Hide(GoHome);

        static void GoHome()
        {
            UIGameplay.instance.ClearCacheItem();
            WaitScene.LoadScene(WayBack.Here);
        }
    }

    public override void Hide() => ClickClose();

    protected override void OnFrame()
    {
        if (crystals != GoldInapp.crystal)
            boosters.Refresh();
        crystals = GoldInapp.crystal;
        if (isEndless || !modes.Host.ActiveSelf || PopupManager.Instance.Top != this)
            return;
        if (Input.Down(Key.Right))
            ClickNextMode();
        else if (Input.Down(Key.Left))
            ClickBackMode();
    }

    protected override void OnDestroyed()
    {
        if (!isClickPlay)
            Sortie.Leave(sortie);
    }
}
