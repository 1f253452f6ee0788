/*
 * Offers a card for each pack whose count of videos is still short, and hands Done to the video
 * player as the step that counts and pays. The stored count decides both, so a completed pack
 * loses its card at the next refresh.
 */
namespace Torvane;

/// <summary>Crystals for one, three and five videos. Each of them comes once for each player.</summary>
static class CrystalVideos
{
    /// <summary>
    /// By pack from 0. A pack pays its index plus one, so the five videos of pack 2 bring 3
    /// crystals.
    /// </summary>
    static readonly int[] requireVideo = [1, 3, 5];

    /// <summary>Those that have not been paid out yet.</summary>
    public static IEnumerable<ShopCard> Cards() =>
        from pack in Enumerable.Range(0, requireVideo.Length)
        where ItemManager.GetCrystalVideo(pack) < requireVideo[pack]
        select new ShopCard(new Pile("crystal", pack + 1), $"{pack + 1}", () => UIShopResources.Watch(PlacementName.FreeCrystal, PlacementName.FreeCrystal, Done(pack)))
            .IsFree($"{ItemManager.GetCrystalVideo(pack)}/{requireVideo[pack]}").WithRibbon(Text("btn_free"), "green");

    static IEnumerator<Wait> Done(int pack)
    {
        yield return Wait.Frame;
        // A pack already complete stops here, so that another run cannot pay it twice.
        if (ItemManager.GetCrystalVideo(pack) >= requireVideo[pack])
            yield break;
        SoundManager.instance.PlaySoundUI("daily_gift");
        ItemManager.SetCrystalVideo(pack, 1);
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
