namespace Torvane;

/// <summary>
/// Offers more gold with a result, for a video: the level's gold once more, or a sum of its own. Sometimes it makes way for the wheel, which then
/// comes when the player leaves. Without a video to show there is no offer.
/// </summary>
public partial class UIDoubleGold : Component
{
    const string CountDown = "CountDownDoubleGold", BonusWatched = "IBonusVideoSuccess";

    /// <summary>The most gold that is doubled; from there on the offer is a bonus, of no more than this.</summary>
    public int maxBonus = 5000;

    /// <summary>The wheel is due before the player leaves; perhaps the one with crystals.</summary>
    public bool isShowSpinEndgame, isShowCrystal;

    /// <summary>What the offer is measured by, and then what it gives.</summary>
    public int gold;

    public SceneObject objFree, objVideoBonus, objVideoDouble, objGold, videoGift;
    public Label txtDoubleGold, txtBonusGold, txtRemain;
    public Button btnDouble, btnBonus, btnCrystal;

    /// <summary>By top level: the seconds of play before the first offer.</summary>
    static readonly (int LastLevel, int Seconds)[] starts = [(25, 60), (50, 90), (80, 120), (120, 150), (int.MaxValue, 180)];

    enum Bonus { Min, X2Min, Max }

    public bool HasOffer => btnDouble.Host.ActiveSelf || btnBonus.Host.ActiveSelf || btnCrystal.Host.ActiveSelf;

    /// <summary>Subscribers need no video.</summary>
    static bool IsSubscribed => WKEncryptedData.GetInt(GAMESTATE.SUB_BATTLE) == 1;

    static int Watched => WKEncryptedData.GetInt(BonusWatched);

    /// <summary>Five percent of what the player's next level gives, in whole hundreds.</summary>
    static int BaseGold => new EndGameGoldManager().LevelToGoldReward(ItemManager.PlayerLevel, 0, 10) * 5 / 100 * 100;

    /// <summary>Decides which offer to make, if any.</summary>
    public void Show()
    {
        Hide(objFree, objGold, btnDouble.Host, btnBonus.Host, btnCrystal.Host, videoGift);
        if (!IronSourceManager.IsRewardVideoAvailable && !IsSubscribed)
            return;
        if (GameContext.Instance.isTutorial)
            return;
        gold = BaseGold;
        var made = GameManager.goldMake;
        if (gold >= made && ItemManager.timeGame < starts.First(static start => ItemManager.PlayerLevel <= start.LastLevel).Seconds)
            return;
        if (gold < made && made < maxBonus)
            OfferDouble(made);
        else if (made >= maxBonus)
            OfferBonus(Bonus.Max);
        else if (ItemManager.PauseLeft(CountDown, ItemManager.cooldown_video_bonus_gold) == TimeSpan.Zero)
        {
            isShowSpinEndgame = UISpinEndgame.IsDrawn();
            if (!isShowSpinEndgame)
                DrawBonus();
        }
    }

    /// <summary>Called when the player leaves: an offer that he passed over makes the next one a little better.</summary>
    public void CheckTurnDontWatchVideo()
    {
        if (ItemManager.checkWatchVideoBonus != 1 || BaseGold < GameManager.goldMake)
            return;
        ItemManager.SetTurnDontWatchVideo(1);
        ItemManager.checkWatchVideoBonus = 0;
    }

    /// <summary>The next offer waits longer with each video of the day.</summary>
    public void SetTime()
    {
        var seconds = (WKEncryptedData.GetInt(GAMESTATE.COUNT_VIDEO_BONUS_SUCCESS) + ItemManager.GetTurnDontWatchVideo()) * 60 + 60;
        ItemManager.WriteTimestamp(CountDown, ItemManager.Now.AddSeconds(Math.Min(seconds, ItemManager.cooldown_video_bonus_gold)));
    }

    void DrawBonus()
    {
        const int CrystalChance = 10;
        if (Watched >= SyncDataUtil.MAX_VIDEO_INGAME || BattleMode.Current.HasRivals)
            return;
        if (Rand.Range(0, 100) >= CrystalChance)
            OfferBonus(gold < GameManager.goldMake ? Bonus.X2Min : Bonus.Min);
        else if (ItemManager.GetTimeReceiveCrystal() >= ItemManager.max_crystal_bonus_video)
            OfferBonus(Bonus.Min);
        else if (!UISpinEndgame.MayShowMore)
            OfferCrystal();
        else
            isShowSpinEndgame = isShowCrystal = true;
    }

    void OfferDouble(int made)
    {
        txtDoubleGold.Text = "+" + Grouped(made);
        ShowPrice(objVideoDouble);
        Present(btnDouble, PlacementName.DoubleGold);
        btnDouble.Clicked = ClickDoubleGold;
    }

    void OfferBonus(Bonus kind)
    {
        gold = kind == Bonus.X2Min ? 2 * gold / 100 * 100
            : gold < maxBonus ? gold * ((int)(ItemManager.offset_percent_gold_revive / 100f * ItemManager.GetTurnDontWatchVideo()) + 1) : maxBonus;
        if (kind != Bonus.Max)
            ItemManager.checkWatchVideoBonus = 1;
        objGold.SetActive(true);
        txtBonusGold.Text = "+" + Grouped(gold);
        ShowWatched();
        ShowPrice(objVideoBonus);
        Present(btnBonus, PlacementName.BonusGold);
        btnBonus.Clicked = ClickBonusGold;
    }

    /// <summary>Instead of the wheel with crystals, once the day's wheels are used up.</summary>
    void OfferCrystal()
    {
        ShowWatched();
        Present(btnCrystal, PlacementName.BonusCrystal);
    }

    void ShowWatched()
    {
        videoGift.SetActive(true);
        txtRemain.Text = Text("txt_video_watched", $"{Watched}/{SyncDataUtil.MAX_VIDEO_INGAME}");
    }

    void ShowPrice(SceneObject videoSign)
    {
        objFree.SetActive(IsSubscribed);
        videoSign.SetActive(!IsSubscribed);
    }

    static void Present(Button button, PlacementName place)
    {
        button.Host.SetActive(true);
        button.Transform.LocalScale = Vector2.Zero;
        button.Transform.ScaleTo(1, 0.35f).With(Ease.OutBack).Unscaled();
        AnalysticManager.VideoPopupShow(place);
    }

    static void Hide(params ReadOnlySpan<SceneObject> parts)
    {
        foreach (var part in parts)
            part.SetActive(false);
    }
}
