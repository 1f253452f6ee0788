namespace Torvane;

/// <summary>The doors of the home screen and the player's badge.</summary>
public partial class HomeController
{
    const int LastLevelWithoutMail = 9;

    public MainButton btnSingleplayer;
    public DoorTile btnChests, btnModes, btnUpgrade, btnDailyTask;

    /// <summary>On the way to the chests and wheels, while the spin event runs.</summary>
    public Ribbon spinEvent;
    public IconButton btnShop, btnPeople;

    /// <summary>The service panel; a dot says that the day's gift waits there.</summary>
    public IconButton btnMenu;
    public Badge notiMenu;

    public Button btnAvatar;
    public Image imgAvatar;
    public SceneObject avatarFrame;
    public Label txtLevelMax, txtPvPPoint, txtStars;
    public Row figures;

    public User user = new();

    /// <summary>Popups hide the avatar while they cover it.</summary>
    public void CheckShowAvatar(bool isShow)
    {
        if (!isShow || !(UIFriendLeaderboard.hasInstance && UIFriendLeaderboard.Instance.isAnimatingShow))
            avatarFrame?.SetActive(isShow);
    }

    /// <summary>The last popup is gone, and the ship and the avatar come back.</summary>
    public void OnGoBackToHome()
    {
        Log.Info("OnGoBackToHome");
        CheckShowAvatar(true);
        CardStart.instance.OrNull()?.CheckFavouriteShip();
        CardPage.Refresh();
    }

    internal void ShowPlayer()
    {
        txtLevelMax.Text = Text("txt_level_short", ItemManager.PlayerLevel);
        txtStars.Text = Grouped(ItemManager.GetAllCurrentStar());
        ShowPvPPoints();
        SetAvatarFB();
        CheckShowAvatar(true);
    }

    void SetAvatarFB()
    {
        user = GAMESTATE.Us;
        imgAvatar.Picture = Avatars.PictureOf(user.offlineAvatar);
    }
}
