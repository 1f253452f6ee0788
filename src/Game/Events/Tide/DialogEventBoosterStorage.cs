/*
 * Loads the shared stock of boosters from the service and lets the player put one in or take one
 * out per click. Ask fetches the data and opens the popup, LoadData rebuilds its rows from them,
 * and the buttons in those rows call Contribute, whose reply replaces the data and rebuilds the
 * rows again. So data has to be set before LoadData runs. A booster's type is its index in
 * DialogEventBooster.boosters; the requests and the arrays in data count by the same index, so the
 * order of that table matters.
 */
namespace Torvane;

/// <summary>The damage boosters that all players of the tide share: whoever has too many puts some in, whoever is stuck takes some out.</summary>
sealed class DialogEventBoosterStorage : SingletonPopup<DialogEventBoosterStorage>
{
    const int Share = 0, Claim = 1;

    EventBoosterData data;
    Column rows;

    /// <summary>How many of each kind he may buy a day; 0 for as many as he likes.</summary>
    static int Limit => UpdateProfileBehaviour.config.cLEBED;

    /// <summary>
    /// Leads through Ask, because the rows can be built only from data that a reply has brought.
    /// </summary>
    internal override Action Anew => Ask;

    public static void Ask()
    {
        UIWating.Show();
        RequestBehaviour.PostRequest(new GetEventBoosterRequest { u = WKMonoAccount.primeAccountId, e = GAMESTATE.version }, static reply =>
        {
            if (reply.data == null)
                UIWating.Hide(Text("msg_check_internet"));
            else
                UIWating.Hide(() =>
                {
                    // The data go in first: LoadData reads them at once, and the popup opens with
                    // its rows in place.
                    Instance.data = reply.data;
                    _instance.LoadData();
                    _instance.Open();
                });
        });
    }

    public override void Hide()
    {
        base.Hide();
        // The counts may have changed here, so the dialog that shows the same ones reads them
        // again if it exists.
        if (DialogEventBooster.hasInstance)
            DialogEventBooster.Instance.LoadData();
    }

    /// <summary>What was put in or taken out changes here only once the service has said so.</summary>
    void Contribute(int type, int action)
    {
        var key = DialogEventBooster.boosters[type].Key;
        // Giving needs a booster of one's own, taking needs one in the shared stock, and either
        // has its own limit per day. Null means that nothing stands in the way. Boosters still
        // marked as claiming do not count as one's own here.
        var problem = action == Share
            ? WKEncryptedData.GetInt(key) < 1 ? "msg_no_boosters" : IsUsedUp(data.shit) ? "msg_share_limit" : null
            : data.sti[type] < 1 ? "msg_no_boosters" : IsUsedUp(data.clit) ? "msg_claim_limit" : null;
        if (problem != null)
        {
            ToastManager.Show(Text(problem));
            return;
        }
        UIWating.Show();
        RequestBehaviour.PostRequest(new ContributeEventBoosterRequest
        {
            u = WKMonoAccount.primeAccountId, n = SyncDataUtil.GetNameUser("NoName"),
            ava = WKEncryptedData.GetInt("OfflineAva1"), e = GAMESTATE.version, type = type, action = action,
        }, reply =>
        {
            UIWating.Hide();
            // Giving takes one from the owned count, taking adds one to the separate "Claiming"
            // count. This comes before LoadData, which reads both again, and before the check
            // below, so that the count is right even if the popup has closed meanwhile.
            if (reply.status == Reply.OK)
                ItemManager.AddEventBooster(action == Share ? key : key + "Claiming", action == Share ? -1 : 1);
            else
                ToastManager.Show(Text("msg_check_internet"));
            // The reply can come after the popup is gone, or without data; the old rows then stay
            // as they are.
            if (this == null || reply.data == null)
                return;
            data = reply.data;
            LoadData();
        });

        // With a limit of 3 the third booster of the day still passes (2 >= 3 is false) and the
        // fourth does not; a limit of 0 stops nobody.
        bool IsUsedUp(int[] today) => Limit > 0 && today[type] >= Limit;
    }

    protected override Element Build() => new PopupFrame(Text("title_boosters"), 680, 940, Hide)
    {
        new Label(Text("msg_event_booster_about"), 23, Ink.Ice, 600, 66, wrap: true).Pin(0.5f, 1).At(0, -62),
        new Column(10, 640, 0, VerticalAlign.Top).Pin(0.5f, 1).At(0, -140).Out(out rows),
        new IconButton("clan", ClickClan, 72).Pin(0, 0).At(24, 22),
    };

    void LoadData()
    {
        // Takes away the first row until none is left. That needs DestroyNow: a row that stayed
        // until later would keep the count above zero and the loop running.
        while (rows.Transform.Count > 0)
            rows.Transform[0].Host.DestroyNow();
        for (var type = 0; type < DialogEventBooster.boosters.Length; type++)
            rows.Add(Row(type));
        rows.Add(new SectionHeader(Text("title_best_sharers"), 600));
        var best = new Column(10, 640, 0, VerticalAlign.Top);
        for (var place = 0; place < data.top.Count; place++)
        {
            var user = data.top[place];
            best.Add(new Well(640, 76)
            {
                new Label($"{place + 1}", 26, Ink.Gold, 44, 36).Pin(0, 0.5f).At(8, 0), new Face(user.avatar, 60).Pin(0, 0.5f).At(56, 0),
                new Label(user.name, 24, width: 260, height: 34, align: Align.Left) { Rich = false }.Pin(0, 0.5f).At(130, 0),
                new Row(14) { Count(0, user.count10), Count(1, user.count20) }.Pin(1, 0.5f).At(-18, 0),
            });
        }
        rows.Add(new ScrollView(640, 334, layout: best));
        rows.Add(new Row(14) { new Label(Text("txt_you"), 24, Ink.Cyan), Count(0, data.shi[0]), Count(1, data.shi[1]) });
    }

    Well Row(int type)
    {
        var key = DialogEventBooster.boosters[type].Key;
        // Read anew whenever the rows are rebuilt, so the button for taking closes as soon as a
        // reply has filled the claiming count; owned boosters do not count towards that maximum.
        int owned = WKEncryptedData.GetInt(key), claiming = WKEncryptedData.GetInt(key + "Claiming");
        return new(640, 150)
        {
            new Icon("powerup", 92) { Picture = RewardLook.Of(DialogEventBooster.boosters[type].Kind).Icon }.Pin(0, 0.5f).At(14, 0),
            new Label(Text("txt_for_levels", $"1-{DialogEventBooster.boosters[type].LastLevel}"), 24, width: 240, height: 34, align: Align.Left).Pin(0, 0.5f).At(120, 42),
            new Label(Text("txt_owned_x", $"{owned} (+{claiming})"), 22, owned < 1 ? Ink.Dim : Ink.Ice, 240, 32, Align.Left).Pin(0, 0.5f).At(120, 3),
            new PriceTag("friends", data.sti[type], 24, Ink.Cyan).Pin(0, 0.5f).At(120, -40),
            new Row(10) { Way("btn_give", Share, data.shit, null), Way("btn_take", Claim, data.clit, "green") }.Pin(1, 0.5f).At(-14, 0),
        };

        // Below it, how many of the day's are used.
        Column Way(string text, int action, int[] today, string palette) => new(2)
        {
            new SmallButton(Text(text), () => Contribute(type, action), 120, palette, height: 66)
            {
                Interactable = action == Share || claiming < EventConfig.instance.evbomax, // a full stock takes no more
            },
            new Label(Limit > 0 ? $"{today[type]}/{Limit}" : "", 20, Ink.Dim, 120, 28),
        };
    }

    /// <summary>Who has too few finds friends there.</summary>
    void ClickClan()
    {
        // Both dialogs have to close, as the way to the clan leads off this page; where there is
        // no such way, nothing more happens.
        if (DialogEventBooster.hasInstance)
            DialogEventBooster.Instance.Hide();
        Hide(static () => QuestWay.Of(GoSceneQuest.Clan)?.Press());
    }

    static PriceTag Count(int type, int count) => new("powerup", count, 24) { icon = { Picture = RewardLook.Of(DialogEventBooster.boosters[type].Kind).Icon } };
}
