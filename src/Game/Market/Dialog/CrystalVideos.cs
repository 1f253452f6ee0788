/*
 * Pays crystals for watched videos in three steps, each with a count of its own under its index in
 * requireVideo. Card finds the first step whose count is not full yet, and its button plays a
 * video with Done as the reward. Done raises that count, pays once it is full and has the shop
 * rebuilt, so that Card then finds the next step.
 */
namespace Torvane;

/// <summary>Crystals for one, three and five videos, one after the other, and once for each player.</summary>
static class CrystalVideos
{
    static readonly int[] requireVideo = [1, 3, 5];

    /// <summary>The next of them; nothing once all are paid out.</summary>
    public static ShopCard Card()
    {
        for (var i = 0; i < requireVideo.Length; i++)
        {
            var (pack, watched) = (i, ItemManager.GetCrystalVideo(i));
            if (watched < requireVideo[pack])
                return new ShopCard(new Pile("crystal", pack + 1), $"{pack + 1}",
                    () => UIShopResources.Watch(PlacementName.FreeCrystal, PlacementName.FreeCrystal, Done(pack)))
                    .IsFree($"{watched}/{requireVideo[pack]}").WithRibbon(Text("btn_free"), "green");
        }
        return null;
    }

    static IEnumerator<Wait> Done(int pack)
    {
        yield return Wait.Frame;
        if (ItemManager.GetCrystalVideo(pack) >= requireVideo[pack])
            yield break;
        SoundManager.instance.PlaySoundUI("daily_gift");
        ItemManager.SetCrystalVideo(pack, 1);
        // Pays just on the video that fills the step: for pack 1 the first two only move the
        // count, and the third brings 2 crystals.
        if (ItemManager.GetCrystalVideo(pack) == requireVideo[pack])
        {
            var token = WKUtils.NewId_FromRandomLong();
            UpdateProfileBehaviour.OnWatchVideoInShop2(token);
            GoldInapp.UpdateCrystal(pack + 1, CollectCrystal.WatchVideoInShop2, $"{pack}", true, token, TransactionSource.WatchVideoInShop3);
            UIRewardAll.ShowCrystal(pack + 1);
        }
        DialogInapp.Refresh();
    }
}
