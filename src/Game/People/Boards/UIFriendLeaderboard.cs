using Torvane.TZScript.UI;

namespace Torvane;

/// <summary>
/// A player's profile. On his own the player changes his name, his face and his emotes; from another's he follows him, writes to him or asks for a duel.
/// </summary>
public sealed partial class UIFriendLeaderboard : SingletonPopup<UIFriendLeaderboard>
{
    public User user;
    public bool isUser;

    public Sheet body;
    public Face face;
    public Label txtWorld, txtCountry;

    [Tab(Place.People, 10)]
    static PlaceTab Tab() => new("user", "tab_me", ShowOwn);

    public static void ShowOwn()
    {
        FirebaseManager.UpdateLeaderboard();
        ZELPlugins.PopupManager.Instance.Show_Profile(GAMESTATE.Us, null, true, GAMESTATE.rankGlobal, GAMESTATE.rankCountry);
    }

    /// <summary>The faces by which everybody can be met lead here, too.</summary>
    public void Show(User user, Picture avatar, bool isUser, string rankGlobal, string rankCountry)
    {
        (this.user, this.isUser) = (user, isUser);
        Fill();
        (txtWorld.Text, txtCountry.Text) = (Rank(rankGlobal), Rank(rankCountry));
        if (isUser)
            AskForPlaces();
        Open();
    }

    /// <param name="index">From 1.</param>
    public static void SelectAvatar(int index)
    {
        WKEncryptedData.SetInt("OfflineAva1", index);
        GAMESTATE.Us.offlineAvatar = index;
        Refresh();
        if (HomeController.instanceExists)
            HomeController.Instance.ShowPlayer();
    }

    /// <summary>The player has changed something on his own.</summary>
    public static void Refresh()
    {
        if (!hasInstance || !_instance.isUser)
            return;
        _instance.user = GAMESTATE.Us;
        _instance.FillAgain();
    }

    /// <summary>The player follows him now, or no more.</summary>
    public static void RefreshFriend()
    {
        if (hasInstance && !_instance.isUser)
            _instance.FillAgain();
    }

    protected override void OnEnabled()
    {
        SocketManager.Changed += ShowPresence;
        LocalizationManager.OnLanguageSettingChangeEvent += Refresh; // the pen stands behind the name
    }

    protected override void OnDisabled()
    {
        LocalizationManager.OnLanguageSettingChangeEvent -= Refresh;
        SocketManager.Changed -= ShowPresence;
        base.OnDisabled();
    }

    /// <summary>He may come or go while somebody looks at him.</summary>
    void ShowPresence()
    {
        if (!isUser && user != null && DataStorage.IsOnline(user.k) != face.IsHere)
            FillAgain();
    }

    void FillAgain()
    {
        var places = (txtWorld.Text, txtCountry.Text);
        Fill();
        (txtWorld.Text, txtCountry.Text) = places;
    }

    public void ClickRename() => DialogInputName.Show(Refresh);

    /// <summary>With another country he has another place.</summary>
    public void ClickCountry() => DialogSelectCountry.Show(() =>
    {
        FirebaseManager.UpdateLeaderboard();
        Refresh();
        AskForPlaces();
    });

    public void ClickClan()
    {
        UIWating.Show();
        PavoRequestBehaviour.ReadFullClanInfor(user.k, "",
            static reply => UIWating.Hide(() => UIClanInfor.ShowInfor(reply)), static reason => UIWating.Hide(reason));
    }

    /// <summary>Opens a letter to him.</summary>
    public void Mail() => PopupSentMail.Show(user.n, user.k);

    public void ClickFollow()
    {
        if (DataStorage.Follows(user.k))
            SocketManager.UnFollowUser(user.k);
        else
            SocketManager.FollowUser(user.k);
    }

    public void ClickDuel() => ZELPlugins.PopupManager.Instance.HideAllPopup(() => SocketManager.InvitePvP(user.k));

    public void ClickSeasonHistory()
    {
        if (isUser)
            UIDialogSeasonHistory.Show(null);
        else
            UIDialogSeasonHistory.ShowOf(user.k);
    }

    public void ShowHistoryPvP() => UiUserPvPHistory.Show(user);

    /// <summary>The next of his ships, or of their skins, is what he likes best now.</summary>
    public void ClickSelectFavourite(int step)
    {
        var looks = Owned();
        var (ship, skin) = looks[(looks.IndexOf((user.fvShip, user.fvShipSkin)) + step + looks.Count) % looks.Count];
        WKEncryptedData.SetInt(GAMESTATE.SELECT_FAVOURITE_SHIP, ship);
        WKEncryptedData.SetInt(GAMESTATE.SELECT_FAVOURITE_SKIN, skin);
        (GAMESTATE.Us.fvShip, GAMESTATE.Us.fvShipSkin) = (ship, skin);
        Refresh();
    }

    static List<(int Ship, int Skin)> Owned() =>
    [
        .. from ship in Enumerable.Range(1, SyncDataUtil.MAX_SHIP)
           where ship == 1 || DecodeData.Get(UpgradeWP.GetSpaceShipPrefsNew(ship)) == 1
           from skin in Enumerable.Range(0, SyncDataUtil.MAX_SKIN_SHIP_NEW + 1)
           where skin == 0 || DecodeData.Get($"{GAMESTATE.SKIN}{ship}{skin}") == 1
           select (ship, skin),
    ];

    void AskForPlaces() => RequestBehaviour.PostRequest(new GetUserScoreRequest { id = user.k, myId = GAMESTATE.user_id }, reply =>
    {
        if (this != null && isUser && reply.status == Reply.OK)
            (txtWorld.Text, txtCountry.Text) = (Rank(reply.rankGlobal), Rank(reply.rankCountry));
    });

    /// <summary>"300+" is after all who are ranked.</summary>
    static string Rank(string rank) => int.TryParse(rank, out var place) ? "#" + Grouped(place) : rank is [.., '+'] ? rank : "--";
}
