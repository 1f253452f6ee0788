/*
 * Offers another try with a random gift in return for a video. Show draws the gift at once into
 * ItemManager's retry fields, so what the box holds is settled before the video plays. Closing by
 * Hide clears those fields. ClickVideoRetry leads instead to Reveal, which shows the gift, keeps
 * it and replays the level. Both ways, actionAfterHide runs when the popup is destroyed.
 */
namespace Torvane;

/// <summary>
/// After several losses: another try with a gift, for a video. It is a booster, a skin that the player does not own, or his first drone, for that one battle.
/// </summary>
public partial class UIRetryBooster : SingletonPopup<UIRetryBooster>
{
    const int LastShip = 9, Skins = 2;

    /// <summary>By the number in <see cref="ItemManager.retryBooster"/>.</summary>
    static readonly TypeRewardAll[] boosters = [TypeRewardAll.NONE, TypeRewardAll.ITEM_SHIELD, TypeRewardAll.ITEM_BOMB, TypeRewardAll.ITEM_LIFE];

    public SceneObject objRandom;
    public Button btnWatch;
    public Label txtRetry;
    public Image imgItem;

    /// <summary>What comes after it, however it closes.</summary>
    public Action actionAfterHide;

    bool isWatched;

    /// <summary>That of the gift, in its plain kind.</summary>
    public static TypeRewardAll Booster => boosters[ItemManager.retryBooster];

    /// <summary>It waits for the next battle.</summary>
    public static bool HasGift => ItemManager.retryBooster + ItemManager.retryShip + ItemManager.retryDrone > 0;

    public static void Show(Action callback)
    {
        const int DroneChance = 20, BoosterChance = 40;
        var ui = Instance;
        Clear();
        // A null callback keeps the one that was set before.
        ui.actionAfterHide = callback ?? ui.actionAfterHide;
        AnalysticManager.VideoPopupShow(PlacementName.RetryBooster);
        var roll = Rand.Range(0, 100);
        Log.Info("Random:" + roll);
        // The roll runs from 0 to 99. Without a drone of his own, 12 gives the player one; with a
        // drone, 12 falls through to a booster. 30 gives a booster, and 55 tries a skin, with a
        // booster as the fallback. OfferSkin writes its find itself, so it must run only when a
        // skin is wanted.
        if (roll < DroneChance && AchivermentManager.ownDrone == 0)
            ItemManager.retryDrone = 1;
        else if (roll < BoosterChance || !OfferSkin())
            ItemManager.retryBooster = Rand.Range(1, boosters.Length);
        ui.Open();
    }

    /// <summary>Without the gift.</summary>
    public override void Hide()
    {
        // Once Reveal has begun, the close button must not wipe the gift. Reveal itself closes
        // through the overload that takes an action.
        if (isWatched)
            return;
        Clear();
        base.Hide();
    }

    public void ClickClose() => Hide();

    public void ClickVideoRetry()
    {
        ItemManager.SetCountClickVideoReward();
        AnalysticManager.VideoPopupClick(PlacementName.RetryBooster);
        // The call to Reveal only creates the iterator; its check and its steps run when it is
        // stepped, not at the click.
        RewardVideo.Play(PlacementName.RetryBooster, Reveal());
    }

    protected override void OnDestroyed() => actionAfterHide?.Invoke();

    protected override Element Build() => new PopupFrame(Text("title_one_more_try"), 620, 640, ClickClose)
    {
        new Rays(640).At(0, 70),
        new Image("ui/icons/gift", 210, 210) { KeepAspect = true }.At(0, 80).Out(out imgItem),
        new Icon("help", 90).At(95, 160).Out(out objRandom),
        new Label(Text("txt_retry_surprise"), 30, Ink.Ice, 540, 80, wrap: true).At(0, -95).Out(out txtRetry),
        new MainButton(RewardVideo.Word("btn_watch"), ClickVideoRetry, icon: RewardVideo.Sign) { new VideoStateAutoCheck() }.At(0, -215).Out(out btnWatch),
    };

    /// <summary>
    /// Clears all four together, so that a new draw leaves one kind of gift at most. The skin has a
    /// meaning only beside its ship.
    /// </summary>
    static void Clear() => ItemManager.retryBooster = ItemManager.retryShip = ItemManager.retrySkin = ItemManager.retryDrone = 0;

    /// <summary>False where a few draws find none that the player lacks.</summary>
    static bool OfferSkin()
    {
        const int Draws = 5;
        // Unlocks are asked for counting from 0, while ships here and in the skin keys count from
        // 1.
        var owned = Enumerable.Range(1, LastShip).Where(static ship => ItemManager.GetSpaceshipUnlock(ship - 1)).ToArray();
        // A pair may be drawn twice, so all five draws can miss although a lacking skin exists.
        // Without an owned ship there is no draw.
        for (var draw = 0; draw < Draws && owned.Length > 0; draw++)
        {
            int ship = owned[Rand.Range(0, owned.Length)], skin = Rand.Range(1, Skins + 1);
            // Ship 3 with skin 2 is looked up under the SKIN prefix followed by 32; a 1 there
            // rules the skin out.
            if (DecodeData.Get($"{GAMESTATE.SKIN}{ship}{skin}") == 1)
                continue;
            (ItemManager.retryShip, ItemManager.retrySkin) = (ship, skin);
            WKDebug.Log(DevId.Quessa, $"Retry ship:{ship} skin:{skin}");
            return true;
        }
        return false;
    }

    /// <summary>The box shakes, opens, and the next try begins with what was in it.</summary>
    IEnumerator<Wait> Reveal()
    {
        const float Roll = 1;
        // A second run, or one after the popup is gone, stops here and cannot start the replay
        // again.
        if (isWatched || IsDestroyed)
            yield break;
        isWatched = true;
        btnWatch.Host.SetActive(false);
        yield return Wait.Real(0.1f);
        imgItem.Transform.ShakePlace(0.1f, Roll).Unscaled();
        yield return Wait.Real(Roll);
        objRandom.SetActive(false);
        (imgItem.Picture, var text) = ItemManager.retryDrone > 0
            ? (MiniShipController.PictureOf(ItemManager.retryDrone, 0), LocalizationKey.txt_retry_with_drone)
            : ItemManager.retryShip > 0
            ? (IconConfig.GetShipSkinSprite(ItemManager.retryShip, ItemManager.retrySkin), LocalizationKey.txt_retry_with_ship)
            : (RewardLook.Of(boosters[ItemManager.retryBooster]).Icon, LocalizationKey.txt_retry_with_booster);
        txtRetry.Text = Text(text);
        imgItem.Transform.PunchScale(0.4f, 0.5f, 5).Unscaled();
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILYTASK_SUCCESS);
        yield return Wait.Real(1);
        AnalysticManager.VideoWatched(PlacementName.RetryBooster);
        Hide(UIGameplay.instance.ClickReplayLose);
    }
}
