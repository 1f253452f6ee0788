namespace Torvane;

/// <summary>
/// The packs that come back: each once a day, a week or a month.
/// The first of each is earned with videos, one a day: one for
/// the day's pack, three for the week's, seven for the month's.
/// </summary>
static class TorvaneShop
{
    /// <summary>By tab: the pack for videos, how many it takes, and the packs for credit.</summary>
    public static readonly (int VideoPack, int Videos, int[] Packs)[] Tabs =
    [
        (1, 1, [2, 3, 4, 5, 6, 25, 26, 27]), (7, 3, [.. Enumerable.Range(8, 8)]), (16, 7, [.. Enumerable.Range(17, 8)]),
    ];

    public static bool IsBought(int pack) => ItemManager.GetPackBuyed(pack) != 0;

    /// <summary>It can be watched for now.</summary>
    public static bool HasVideo(int tab) => !IsBought(Tabs[tab].VideoPack) && Watched(tab) < Tabs[tab].Videos;

    /// <summary>In this week or month; the day's pack takes a single one.</summary>
    public static int Watched(int tab) => tab == 0 ? ItemManager.GetPackBuyed(Tabs[0].VideoPack) : ItemManager.GetNumVideoTorvane(Tabs[tab].VideoPack);

    /// <summary>Until its packs come back.</summary>
    public static TimeSpan RenewedIn(int tab) => Calendar.Left(tab switch { 0 => Turn.Day, 1 => Turn.Week, _ => Turn.Season });

    /// <summary>Nobody is sold pieces when he has everything that they could make.</summary>
    public static bool IsPointless(int pack) =>
        Array.Exists(PackTable.Of(IapStatus.TorvaneShop, pack), static item => item.Drawn is { } rank && !UISelectMatrixPiece.Choices(rank).Any());

    public static string ProductOf(int pack) => "torvane" + pack;

    [Grants(IapStatus.TorvaneShop)]
    static void Grant(Purchase purchase)
    {
        ItemManager.SetPackBuyed(purchase.Pack, 1);
        UpdateProfileBehaviour.OnBuyTorvaneShop(purchase.Pack, purchase.Token);
        foreach (var item in PackTable.Of(IapStatus.TorvaneShop, purchase.Pack))
            if (item.Drawn is { } rank)
                UISelectMatrixPiece.Owe(rank, item.Amount); // the player chooses
            else
                purchase.Give(item.Kind, item.Amount);
    }

    /// <summary>A video was seen. With the last one the pack comes.</summary>
    public static IEnumerator<Wait> VideoDone(int tab)
    {
        yield return Wait.Frame;
        var (pack, videos, _) = Tabs[tab];
        if (!HasVideo(tab))
            yield break;
        ItemManager.SetPackBuyed(pack, 1);
        if (tab > 0)
            ItemManager.SetNumVideoTorvane(pack, 1);
        if (Watched(tab) >= videos)
        {
            var present = new Present(TransactionSource.WatchVideoInShop, DetailSource.IAP);
            present.Give(PackTable.Of(IapStatus.TorvaneShop, pack));
            UpdateProfileBehaviour.OnWatchVideoInShop(pack, PackTable.Of(IapStatus.TorvaneShop, pack), present.Token);
            present.Show();
        }
        AnalysticManager.VideoWatched(PlacementName.TorvaneShop);
        UITorvaneShop.Refresh();
    }
}
