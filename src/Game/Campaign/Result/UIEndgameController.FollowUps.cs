namespace Torvane;

/// <summary>
/// What comes between the figures of a result and its buttons: one gift, one
/// recommendation or one offer, and never the same twice. Every way ends at the buttons.
/// </summary>
public partial class UIEndgameController
{
    const float ButtonsCome = 0.4f, PanelsCome = 1.8f;
    const int LastBeginnerLevel = 5;

    /// <summary>The levels whose first win brings a frozen gift.</summary>
    public int[] levelShowGift = [3, 10, 16, 24, 36, 48, 60, 76, 96, 116, 136, 156, 168];

    /// <summary>The place in <see cref="levelShowGift"/> of the gift on view.</summary>
    public int levelShow;

    public bool isNewItem, isNewChest;

    public Button btnGift;
    public UIFrozenGift newFrozenGift;
    public UINewChest newChest;
    public UINewBooster newBooster;
    public UIShipRecommend shipRecommend;

    /// <summary>The first chest of each kind: the level that brings it, and the key that remembers it.</summary>
    static readonly (int Level, string Key, Action<int, CollectChest, string, TransactionSource> Add)[] firstChests =
    [
        (9, "FNormal", ItemManager.AddNormalChest), (20, "FEpic", ItemManager.AddEpicChest), (30, "FMythic", ItemManager.AddMythicalChest),
    ];

    /// <summary>Goes on to the offers and the buttons.</summary>
    public void ShowUIButton() => Run(WaitShowUI());

    /// <summary>Closes one of the panels over the result, and goes on.</summary>
    public void GoOnFrom(SceneObject panel)
    {
        if (!panel.ActiveSelf)
            return;
        panel.SetActive(false);
        ShowUIButton();
    }

    public void ClickGift()
    {
        btnGift.Host.SetActive(false);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_CLICK_GETCOINDAILY);
        if (isNewChest)
            newChest.Host.SetActive(true);
        else if (isNewItem)
            newBooster.Host.SetActive(true);
        isNewChest = isNewItem = false;
    }

    public void ShareAction() => Share.ShareScreenshotWithText(" Hey, This is my game progress in Kestrune \n" + ServiceSettings.Instance.store);

    void ChooseFollowUp()
    {
        if (isWin && CheckShowFrozenGift())
        {
            var isFirst = levelShow == 0;
            if (isFirst)
                SocketManager.Login();
            newFrozenGift.Prepare(isFree: isFirst);
            ShowLater(newFrozenGift.Host);
        }
        else if (CheckShowNewChest(GameManager.Instance.BindingToken) || CheckShowNewBooster())
            btnGift.Host.SetActive(true);
        else if (!Screen.hasComeUp && CheckShowRecommendShip())
            ShowLater(shipRecommend.Host);
        else
            ShowUIButton();
    }

    /// <summary>The stars and the gold have their moment first.</summary>
    static void ShowLater(SceneObject panel)
    {
        Screen.hasComeUp = true;
        Tweens.Wait(panel, PanelsCome).Unscaled().Then(() => panel.SetActive(true));
    }

    /// <summary>The first gift is free. The others are given for a video, and wait for a time when there is one.</summary>
    bool CheckShowFrozenGift()
    {
        var level = ItemManager.PlayerLevel - 1;
        var place = Array.IndexOf(levelShowGift, level);
        var shown = GAMESTATE.FROZEN_GIFT_SHOW + level;
        if (place < 0 || place > 0 && (Screen.hasComeUp || !IronSourceManager.IsRewardVideoAvailable) || WKEncryptedData.GetInt(shown) != 0)
            return false;
        levelShow = place;
        WKEncryptedData.SetInt(shown, 1);
        return true;
    }

    bool CheckShowNewChest(string bindingToken)
    {
        foreach (var (level, key, add) in firstChests)
            isNewChest |= GiveFirst(level, key, () => add(1, CollectChest.FirstReward, bindingToken, TransactionSource.NewbieEndgame));
        return isNewChest;
    }

    bool CheckShowNewBooster()
    {
        isNewItem |= GiveFirst(8, "NewBoosterSuper", static () =>
        {
            ItemManager.numSuper++;
            ItemManager.UpdateNumSuper(false);
        });
        isNewItem |= GiveFirst(12, "NewBoosterLife", static () =>
        {
            ItemManager.numLife++;
            ItemManager.UpdateNumLife(false);
        });
        return isNewItem;
    }

    /// <summary>What a level brings when it is won for the first time. False where it did not.</summary>
    bool GiveFirst(int level, string key, Action give)
    {
        if (!isWin || GameManager.levelScene != level || ItemManager.PlayerLevel > level + 1 || WKEncryptedData.GetInt(key) != 0)
            return false;
        Stored.Once(key, give);
        return true;
    }

    bool CheckShowRecommendShip()
    {
        ItemManager.shipRecommend = ShipRecommender.GetShipInReach();
        if (!isWin || ItemManager.shipRecommend == 0)
            return false;
        ItemManager.isRecommendShowFirst = true;
        ShipRecommender.TellOf(ItemManager.shipRecommend);
        return true;
    }

    IEnumerator<Wait> WaitShowUI()
    {
        yield return ButtonsCome;
        if (isWin && IsFirstWheel && UISpinEndgame.CanSpin)
        {
            yield return 1;
            Screen.hasComeUp = true;
            UISpinEndgame.Show(static () => WKEncryptedData.SetInt("FirstShowSpinEndgame", 1)); // the result stays
        }
        else if (ItemManager.PlayerLevel > LastBeginnerLevel || GameManager.difficultLevelCampaign != CampaignDifficulty.Medium)
            Screen.uiDoubleGold.Show();
        ShowButtons();
    }

    /// <summary>
    /// The player meets the wheel after his first win of level 6. Who was gone before he could turn it finds it after level 7, and who has turned it after a
    /// defeat knows it.
    /// </summary>
    static bool IsFirstWheel =>
        GameManager.levelScene is 6 or 7 && ItemManager.PlayerLevel == GameManager.levelScene + 1 && WKEncryptedData.GetInt("FirstShowSpinEndgame") == 0
        && UISpinEndgame.IsFirst;
}
