namespace Torvane;

/// <summary>
/// The player's VIP level, and page by page what each of the fifteen brings. Gifts that wait come first, and are claimed before he turns the page.
/// </summary>
public partial class VipController : Component
{
    public static VipController instance;

    /// <summary>The level on view.</summary>
    public int index;

    public Label txtVipNumber, txtProgress, title, requirePoint;
    public ProgressBar progressVip;
    public IconButton next, previous;
    public Column content;
    public MainButton btnClaim;

    /// <summary>To where points come from, while this level is still ahead.</summary>
    public SideButton btnShop;

    /// <summary>The points on view, which count up to the player's.</summary>
    int vipPoint;

    static int Level => DecodeData.Get(GAMESTATE.VIP);

    static int Points => DecodeData.Get(GAMESTATE.VIP_POINT);

    /// <summary>Beside the way through the shop, while a gift waits.</summary>
    [Card(Shelf.Offers, 50)]
    static PlaceCard Card() => !VipRewards.IsWaiting ? null
        : new("btn_vip", static () => HomeController.Instance.ClickVip())
        {
            Icon = "crown", Palette = "card-gold", Picture = static () => new Icon("crown", 150), Sign = static () => 1,
        };

    /// <summary>From any screen, whatever lies over it; the way back leads there.</summary>
    public static void Enter()
    {
        if (instance != null) // it lies below
        {
            PopupManager.Instance.HideAllPopup(null);
            return;
        }
        ItemManager.sceneAfterBack = Scenes.Current == "Gift" ? "Home" : Scenes.Current;
        ItemManager.isHome = false;
        WaitScene.LoadScene("Vip");
    }

    public void Next() => Turn(1);

    public void Previous() => Turn(-1);

    public void ClickClaim()
    {
        if (!VipRewards.Claim(index))
            return;
        if (VipRewards.IsWaiting)
            index = VipRewards.Waiting;
        Show();
    }

    public void ClickForDetail()
    {
        SoundManager.PlayClick();
        DialogInapp.Show(3, true, null, 1);
    }

    protected override void OnWake() => instance = this;

    protected override void OnBegin()
    {
        SoundManager.instance.PlayMenuMusicBg();
        InAppManager.ReCalcVip();
        UpdateVip();
    }

    protected override void OnFrame()
    {
        if (Points != vipPoint) // something was bought in the shop above
            UpdateVip();
        if (Input.Down(Key.Left))
            Previous();
        else if (Input.Down(Key.Right))
            Next();
        else if (Input.Down(Key.Enter) && btnClaim.Host.Active && ZELPlugins.PopupManager.IsScreenFree)
            EnterKey.Press(btnClaim);
    }

    void Turn(int by)
    {
        if (VipRewards.IsWaiting || index + by is < 1 or > InAppManager.MostVip)
            return;
        index += by;
        Show();
    }

    void UpdateVip()
    {
        vipPoint = Points;
        ItemManager.vip = Level;
        txtVipNumber.Text = $"VIP {Level}";
        if (Level < InAppManager.MostVip)
            progressVip.Count(vipPoint, InAppManager.pointVipMax[Level]);
        else
            (progressVip.Value, progressVip.text.Text) = (1, Text("title_max"));
        txtProgress.Text = Level == InAppManager.MostVip ? "" : Text("msg_you_need_more_vip_point", InAppManager.pointVipMax[Level] - vipPoint, Level + 1);
        index = VipRewards.IsWaiting ? VipRewards.Waiting : Math.Min(Level + 1, InAppManager.MostVip);
        Show();
    }

    void Show()
    {
        var isHeld = VipRewards.IsWaiting;
        next.Host.SetActive(!isHeld && index < InAppManager.MostVip);
        previous.Host.SetActive(!isHeld && index > 1);
        var state = VipRewards.State(index);
        title.Text = $"VIP {index}";
        requirePoint.Text = Text("txt_vip_from", Grouped(InAppManager.pointVipMax[index - 1]));
        ShowContent(state);
        btnClaim.Host.SetActive(state == VipRewards.Claimable);
        btnShop.Host.SetActive(state == VipRewards.Ahead);
    }
}
