/*
 * Keeps the letter collection: players get letters from a video or for crystals, and trade a full
 * set for a random pack of coins. A letter is known by its index in the joined words, and how many
 * the player has is stored in NewbieEventManager. Video and purchase both end in Give, which
 * stores the letter, shows it and rebuilds the page if it is open. ClickExchange takes a set away
 * and lets DrawPack choose among the packs not yet used up.
 */
namespace Torvane;

/// <summary>Twelve letters that battles bring while the tide runs. One of each kind buys a pack of coins, which chance picks.</summary>
sealed class UILetterManager : SingletonPopup<UILetterManager>, IFollowsPlayer
{
    /// <summary>What they spell, a word to a row.</summary>
    static readonly string[] words = ["THE", "STARS", "BURN"];

    /// <summary>
    /// The limit of 50 is the sum of exchangeLimit, 2 + 5 + 11 + 14 + 18, so both run out together.
    /// Change one with the other.
    /// </summary>
    const int maxExchange = 50, PriceOfLetter = 10, VideosADay = 5, LettersADay = 10, TaskOfLetters = 5, ClanScore = 100;

    /// <summary>From the richest pack on: how many of each there are, and the coins in it.</summary>
    static readonly int[] exchangeLimit = [2, 5, 11, 14, 18], valueExchange = [2000, 1000, 500, 250, 100];

    /// <summary>How likely each is at first, later, and near the end.</summary>
    static readonly int[] rate1 = [0, 0, 10, 30, 60], rate2 = [0, 10, 20, 30, 40], rate3 = [15, 15, 20, 25, 25];

    Sheet content;

    public static int Letters => words.Sum(static word => word.Length);

    /// <summary>
    /// The index runs on through the words: 0 to 2 is THE, 3 to 7 STARS, 8 to 11 BURN. The two S at
    /// 3 and 7 are separate letters, and a full set needs both.
    /// </summary>
    public static char SignOf(int letter) => string.Concat(words)[letter];

    public static int Kinds => Enumerable.Range(0, Letters).Count(static letter => NewbieEventManager.GetLetterNum(letter) > 0);

    public static bool IsFullLetter => Kinds == Letters;

    /// <summary>One of each kind, which can be exchanged.</summary>
    public static int Waiting => IsFullLetter && !IsUsedUp ? 1 : 0;

    /// <summary>Nobody needs letters any more.</summary>
    static bool IsUsedUp => NewbieEventManager.GetTotalLetterExchange() >= maxExchange;

    /// <summary>
    /// With nothing stored yet the player has the full number, so no first call of RenewShop is
    /// needed.
    /// </summary>
    static int VideosLeft => WKEncryptedData.GetInt(GAMESTATE.LETTER_ADS_REMAIN, VideosADay);

    static int LettersLeft => WKEncryptedData.GetInt(GAMESTATE.LETTER_BUY_REMAIN, LettersADay);

    public static void Show() => Instance.Open();

    public void ClickExchange()
    {
        if (IsUsedUp)
            ToastManager.Show(Text("msg_exchange_limit"));
        else if (!IsFullLetter)
            ToastManager.Show(Text("msg_no_letter"));
        else
        {
            var (present, pack) = (new Present(TransactionSource.Event, DetailSource.Event), DrawPack());
            // Takes one of each, so spare letters stay for the next set.
            for (var letter = 0; letter < Letters; letter++)
                NewbieEventManager.SetLetterNum(letter, -1);
            // Counted before the page is rebuilt below, and in time for the next draw, which
            // depends on these counts.
            NewbieEventManager.SetLetterExchange(pack, 1);
            UpdateProfileBehaviour.OnExchangeLetter(pack, exchangeLimit[pack], present.Token);
            present.Give(TypeRewardAll.COIN_EVENT, valueExchange[pack]);
            PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.EventLetter, ClanConfig.instance.elcp);
            ScoreClanBigEvent.Request(ClanScore);
            present.Show();
            SetInfo();
            Manager.Refresh();
        }
    }

    /// <summary>A pack that is used up is drawn no more; the poor ones go first.</summary>
    internal static int DrawPack()
    {
        // Needs at least one pack below its limit, as the last line reads open[0]. ClickExchange
        // makes sure of it by testing IsUsedUp first.
        int[] had = [.. Enumerable.Range(0, exchangeLimit.Length).Select(NewbieEventManager.GetLetterExchange)];
        // Index 4 is the poorest pack. The strictest test comes first, since counts that meet it
        // also meet the second. The two richest packs weigh 0 at first; the 1000 pack can come
        // after 10 of the poorest and 5 of the next, the 2000 pack only with rate3.
        var rates = had[4] >= 16 && had[3] >= 12 && had[2] >= 6 && had[1] >= 2 ? rate3 : had[4] >= 10 && had[3] >= 5 ? rate2 : rate1;
        int[] open = [.. Enumerable.Range(0, rates.Length).Where(pack => had[pack] < exchangeLimit[pack])];
        // The roll covers only the weights of open packs, so the share of a closed one is spread
        // over the rest in proportion.
        var chance = Rand.Range(0, Math.Max(1, open.Sum(pack => rates[pack])));
        // Each weight is taken off the roll until it falls below zero. With rate1, all packs open
        // and a roll of 35, the steps give 35, 35, 25 and -5, so pack 3 with 250 coins is drawn. A
        // weight of 0 can never bring the roll below zero.
        foreach (var pack in open)
            if ((chance -= rates[pack]) < 0)
                return pack;
        return open[0];
    }

    public void ClickAdsLetter()
    {
        // AfterVideo is an iterator: calling it here runs none of its body. The video is counted
        // and the letter given only when the player of the video steps through it.
        if (VideosLeft > 0)
            RewardVideo.Play(PlacementName.LetterEvent, AfterVideo());
    }

    /// <summary>One that the player lacks, if he lacks any.</summary>
    public void ClickBuyLetter(int letter)
    {
        var token = WKUtils.NewId_FromRandomLong();
        // Payment is the last test, so no crystals are spent when the limit or the day's letters
        // are used up. Reaching the final branch means that the price has been paid.
        if (IsUsedUp || LettersLeft < 1)
            ToastManager.Show(Text(IsUsedUp ? "msg_exchange_limit" : "msg_out_of_chance"));
        else if (!GoldInapp.TryPayCrystal(PriceOfLetter, SpendCrystal.ItemInGame, token, TransactionSource.Event))
            UIDialogBuyItem.ShowNotEnoughCrystal(PriceOfLetter);
        else
        {
            WKEncryptedData.SetInt(GAMESTATE.LETTER_BUY_REMAIN, LettersLeft - 1);
            Give(letter);
        }
    }

    public static void ClickCheatLetter()
    {
        for (var letter = 0; letter < Letters; letter++)
            NewbieEventManager.SetLetterNum(letter, 5);
        // Twelve letters times five make the 60 steps of the task.
        ItemManager.AddProgressTaskHalloween(TaskOfLetters, 60);
    }

    /// <summary>
    /// Writes the full numbers back, so what was left unused is not added on top.
    /// </summary>
    public static void RenewShop()
    {
        WKEncryptedData.SetInt(GAMESTATE.LETTER_ADS_REMAIN, VideosADay);
        WKEncryptedData.SetInt(GAMESTATE.LETTER_BUY_REMAIN, LettersADay);
    }

    static IEnumerator<Wait> AfterVideo()
    {
        yield return Wait.Frame;
        WKEncryptedData.SetInt(GAMESTATE.LETTER_ADS_REMAIN, VideosLeft - 1);
        // Any of the twelve may come, also one that the player already has; the buy button, in
        // contrast, offers a missing one.
        Give(Rand.Range(0, Letters));
    }

    /// <summary>Gives the player a letter, and shows it to him.</summary>
    public static void Give(int letter)
    {
        NewbieEventManager.SetLetterNum(letter, 1);
        ItemManager.AddProgressTaskHalloween(TaskOfLetters, 1);
        UIRewardAll.ShowLetter([letter], [1], null);
        // Letters may also be given while this page is closed, and then there is nothing to
        // rebuild.
        if (hasInstance)
            _instance.SetInfo();
        Manager.Refresh();
    }

    protected override Element Build() => new Sheet("Letters")
    {
        new PageBackground("green-space"),
        new PlaceHead(Text("title_letters"), new CountdownPill("", 172) { Left = static () => TimeSpan.FromSeconds(TimeEvent.seconds) }),
        new Wallet((RewardLook.Of(TypeRewardAll.COIN_EVENT).Icon, static () => ItemManager.GetEventCoin(), null),
            (Purse.Crystals.Icon, static () => Purse.Crystals.Owned(), Purse.MoreCrystals)),
        new Sheet("Content").Out(out content),
    };

    protected override void OnBegin() => SetInfo();

    void IFollowsPlayer.Refresh() => SetInfo();

    void SetInfo()
    {
        // Everything is removed and built again, so the loop relies on DestroyNow taking the child
        // out at once.
        while (content.Transform.Count > 0)
            content.Transform[0].Host.DestroyNow();
        // Null makes a letter that the player owns no button; a missing one asks whether to buy
        // it. The rows stand at 330, 204 and 78.
        for (var word = 0; word < words.Length; word++)
            content.Add(Word(word, 112, static letter => NewbieEventManager.GetLetterNum(letter) > 0 ? null : () => AskToBuy(letter)).At(0, 330 - word * 126));
        content.Add(new SectionHeader(Text("txt_letters_give"), 660).At(0, -40));
        var packs = new Row(12);
        // Runs backwards, so the poorest pack stands on the left and the richest on the right.
        for (var pack = valueExchange.Length - 1; pack >= 0; pack--)
        {
            var cell = RewardLook.Cell(TypeRewardAll.COIN_EVENT, valueExchange[pack], 116);
            cell.Tier = pack < 2 ? Tier.Legend : Tier.Rare;
            packs.Add(new Column(4)
            {
                cell, new Label($"{NewbieEventManager.GetLetterExchange(pack)}/{exchangeLimit[pack]}", 20, Ink.Ice, 116, 28) { Outline = 2 },
            });
        }
        content.Add(packs.At(0, -150));
        content.Add(new Label(Text("txt_exchange_limit", $"{NewbieEventManager.GetTotalLetterExchange()}/{maxExchange}"), 23, Ink.Dim, 500, 32).At(0, -250));
        // Gives 0 when no letter is missing, which is also the index of the first letter. That
        // does not matter, because a full set puts the exchange button in place of this one.
        var missing = Enumerable.Range(0, Letters).FirstOrDefault(static letter => NewbieEventManager.GetLetterNum(letter) == 0);
        var buy = new PriceButton(Text("btn_a_letter"), () => ClickBuyLetter(missing), 384, 118, IsFullLetter ? null : "gold");
        buy.Set("crystal", PriceOfLetter, GoldInapp.CheckCrystal(PriceOfLetter));
        buy.IsClosed = IsUsedUp || LettersLeft < 1;
        content.Add(IsFullLetter ? new MainButton(Text("title_exchange"), ClickExchange, 420, 118).At(0, -430)
            : new Row(16)
            {
                buy,
                new SideButton(Text(() => $"{RewardVideo.Word()} {VideosLeft}"), ClickAdsLetter, 278, 118, RewardVideo.Sign) { Interactable = VideosLeft > 0 },
            }
            .At(0, -430));
    }

    static void AskToBuy(int letter) =>
        DialogConfirm.Show(Text("txt_do_you_buy_item"), () => _instance.ClickBuyLetter(letter),
            picture: () => new Column(12) { new Label($"{SignOf(letter)}", 80, Ink.Gold) { Outline = 4 }, new PriceTag("crystal", PriceOfLetter, 52) });

    /// <summary>The tiles of one word.</summary>
    /// <param name="press">What a press on a letter does, or null.</param>
    public static Row Word(int word, float size, Func<int, Action> press)
    {
        // The letters of the words before give the starting index: for the third word 3 + 5 = 8,
        // so its tiles are 8 to 11.
        var (row, first) = (new Row(MathF.Round(size / 9)), words.Take(word).Sum(static word => word.Length));
        for (var letter = first; letter < first + words[word].Length; letter++)
            row.Add(Tile(letter, size, press(letter)));
        return row;
    }

    /// <summary>Golden where the player has it.</summary>
    public static Button Tile(int letter, float size, Action clicked = null)
    {
        // Font, border and outline are given for a tile of 112 and shrink with it. At 56 the scale
        // is 0.5 and the letter 31 high, while the count below stays at 16 or more to be readable.
        var (owned, scale) = (NewbieEventManager.GetLetterNum(letter), size / 112);
        var tile = new Button(size, size, clicked)
        {
            new Image("ui/cell", size, size, palette: owned > 0 ? "legend" : null)
            {
                BorderScale = 0.8f * scale, Tint = Color.White.Fade(owned > 0 ? 1 : 0.6f),
            },
        };
        tile.Add(new Label($"{SignOf(letter)}", 62 * scale, owned > 0 ? Ink.Gold : Ink.Dim) { Outline = 4 * scale });
        if (owned > 1)
            tile.Add(new Label($"x{owned}", Math.Max(16, 20 * scale)) { Outline = 2 }.Pin(1, 0).At(-8 * scale, 6 * scale));
        return tile;
    }
}
