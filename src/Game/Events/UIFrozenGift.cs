using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>A gift on a result. The first one is free, the others are given for a video.</summary>
public class UIFrozenGift : Component
{
    const float Thaw = 0.55f;

    /// <summary>By the result's place in the row of gifts; the last one counts for all after it.</summary>
    public int[] goldReward = [1500, 2000, 2500, 3000, 3500, 4000, 4500, 5000];
    public int crystalReward = 1;
    public bool isFree;

    public Button btnOpen, btnFree, btnSkip;
    public Label txtIfYou;
    public GiftSheet sheet;

    int gold;
    bool isGiven, isOpened;

    public static GiftSheet Build()
    {
        var ui = new UIFrozenGift();
        return new GiftSheet(Text("title_frozen_gift"), "ui/result/frozen-gift")
        {
            ui,
            new MainButton(Text("btn_open"), ui.ClickFree).At(0, -260).Out(out ui.btnFree),
            new MainButton(Text("btn_open"), ui.ClickOpen, icon: RewardVideo.Sign) { new VideoStateAutoCheck() }.At(0, -260).Out(out ui.btnOpen),
            new SmallButton(Text("btn_skip_gift"), ui.ClickSkip, 220, "dark").At(0, -375).Out(out ui.btnSkip),
        }.Out(out ui.sheet);
    }

    /// <summary>Before it is shown. A free one is not to be missed.</summary>
    public void Prepare(bool isFree)
    {
        isGiven = isOpened = false;
        this.isFree = isFree;
        gold = goldReward[Math.Min(UIEndgameController.Instance.levelShow, goldReward.Length - 1)];
        btnFree.Host.SetActive(isFree);
        btnOpen.Host.SetActive(!isFree);
        btnSkip.Host.SetActive(!isFree);
        if (isFree)
        {
            Give();
            return;
        }
        AnalysticManager.VideoPopupShow(PlacementName.FrozenGift);
        AnalysticManager.VideoFrozenShow(GameManager.levelScene);
    }

    public void ClickOpen()
    {
        ItemManager.SetCountClickVideoReward();
        AnalysticManager.VideoPopupClick(PlacementName.FrozenGift);
        AnalysticManager.VideoFrozenClick(GameManager.levelScene);
        RewardVideo.Play(PlacementName.FrozenGift, GiveForVideo());
    }

    public void ClickFree() => WKCoroutineHost.StartCor(Reveal());

    public void ClickSkip() => Close();

    protected override void OnEnabled()
    {
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILYTASK_SUCCESS);
        ItemManager.isFrozenChest = true;
        txtIfYou = sheet.text;
        txtIfYou.Text = Text("msg_frozen_gift");
    }

    protected override void OnDisabled() => ItemManager.isFrozenChest = false;

    /// <summary>What is in it belongs to the player, once. A free one is his as it comes: he may quit before he opens it.</summary>
    void Give()
    {
        if (isGiven)
            return;
        isGiven = true;
        var token = WKUtils.NewId_FromRandomLong();
        if (UpdateProfileBehaviour.ENABLED)
            UpdateProfileBehaviour.OnClaimFrozenGift(token);
        GoldInapp.UpdateGold(gold, CollectGold.FrozenGift, PVPType.PvP1vs1);
        GoldInapp.UpdateCrystal(crystalReward, CollectCrystal.FrozenGift, "", true, token, TransactionSource.FrozenGift);
        if (!isFree)
            return;
        ItemManager.numPower++;
        ItemManager.UpdateNumPower(false);
    }

    IEnumerator<Wait> GiveForVideo()
    {
        Give();
        AnalysticManager.VideoWatched(PlacementName.FrozenGift);
        AnalysticManager.VideoFrozenWatched(GameManager.levelScene);
        ClickFree();
        yield break;
    }

    /// <summary>The ice breaks.</summary>
    IEnumerator<Wait> Reveal()
    {
        if (IsDestroyed || isOpened)
            yield break;
        isOpened = true;
        foreach (var button in new[] { btnFree, btnOpen, btnSkip })
            button.Host.SetActive(false); // a second press would bring a second video
        sheet.item.Transform.ShakePlace(0.12f, Thaw).Unscaled();
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_OPEN_CHEST);
        yield return Wait.Real(Thaw);
        if (IsDestroyed)
            yield break;
        sheet.Fade();
        UIRewardAll.ShowItem(isFree ? [(int)GOLD, (int)CRYSTAL, (int)ITEM_POWER] : [(int)GOLD, (int)CRYSTAL],
            isFree ? [gold, crystalReward, 1] : [gold, crystalReward], onClickClose: Close);
    }

    void Close() => UIEndgameController.Instance.GoOnFrom(Host);
}
