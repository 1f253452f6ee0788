using Torvane.Clan;

namespace Torvane;

/// <summary>The screen of the clan's boss: how it stands, who has done what to it, and what its fall brings.</summary>
public sealed class ClanBossHome : Singleton<ClanBossHome>
{
    /// <summary>In crystals, for a flight after the free ones of the day.</summary>
    public const int Price = 2;

    const float Width = 660, RowHeight = 56;
    const string Rewarded = "ClanBossRewarded", Shares = "ClanBossShares", Due = "ClanBossSharesDue", Turn = "clan-boss", Owed = "ClanBossFlightsOwed";

    /// <summary>For each whose damage has helped to bring it down.</summary>
    internal static readonly PackItem[] prize = [.. PackTable.Read("EPIC_CHEST 1, CRYSTAL 5, GOLD 10000")];

    /// <summary>How it stood when the service was last asked.</summary>
    internal static ReadClanBossResponse news;

    /// <summary>The free turns that are left today.</summary>
    public static int FreeTurns { get; internal set; }

    public ProgressBar health;
    public Label txtFlights, txtPrize;
    public MainButton btnFight;
    public PriceButton btnCrystal;
    public SmallButton btnClaim;
    public RecycledList members;

    /// <summary>The bosses that have fallen with the player's help, and of which he has not had his share yet.</summary>
    static string[] Fallen => WKEncryptedData.GetString(Due).Split('\n', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The shares, for the ways there.</summary>
    public static int Waiting => Fallen.Length;

    internal static bool CanClaim => Waiting > 0;

    /// <summary>Asks whether there is one.</summary>
    public static void Count()
    {
        if (PavoRequestBehaviour.IsInClan)
            Ask(new ReadClanBossRequest { userId = GAMESTATE.user_id });
    }

    /// <summary>Takes what the service says of the boss, whoever asks.</summary>
    /// <param name="whenDone">Hears the answer's status.</param>
    public static void Ask(ClanBaseRequest<ReadClanBossResponse> request, Action<int> whenDone = null) => RequestBehaviour.PostRequest(request, reply =>
    {
        if (reply.status == Reply.OK
            && !(reply is { boss: { startHp: > 0, level: > 0 }, members: not null } && Content.Exists($"DataBossCampaign/LevelBoss{reply.boss.level}-2")))
            reply.status = Reply.NO_ANSWER;
        if (reply.status == Reply.OK)
        {
            (news, GAMESTATE.clanBoss, FreeTurns) = (reply, reply.boss, reply.freeTurn + WKEncryptedData.GetInt(Owed));
            if (news.fallen > 0 && news.fallen != WKEncryptedData.GetInt(Rewarded) && !Stored.IsNoted(Shares, $"{news.fallen}"))
                Stored.Note(Due, $"{news.fallen}"); // the next one may fall before he claims
        }
        whenDone?.Invoke(reply.status);
    });

    /// <summary>Pays for a flight with a free turn, or with crystals.</summary>
    public static bool TryTakeTurn()
    {
        if (FreeTurns <= 0 && !GoldInapp.TryPayCrystal(Price, SpendCrystal.PlayClanBoss, WKUtils.NewId_FromRandomLong(), TransactionSource.None))
            return false;
        FreeTurns = Math.Max(0, FreeTurns - 1);
        BattleFare.TakeTurn(Turn);
        if (WKEncryptedData.GetInt(Owed) > 0)
            Stored.AddInt(Owed, -1);
        else
            Ask(new JoinClanBossRequest { userId = GAMESTATE.user_id, bossId = ClanBosses.Now.id });
        return true;
    }

    /// <summary>The clan has counted a flight that the program did not survive, so the next one is free and not counted.</summary>
    static void TakeTurnBack()
    {
        var lost = BattleFare.TurnsBack(Turn).Length;
        Stored.AddInt(Owed, lost);
        FreeTurns += lost;
    }

    /// <summary>It brings free flights, and each week another boss.</summary>
    [Each(Torvane.Turn.Day, 82)]
    static void BeginDay()
    {
        if (Scenes.Current == "BossClan")
            PavoRequestBehaviour.InitClanBoss();
    }

    public void Claim()
    {
        if (TakeShare())
            ShowPrize();
    }

    /// <summary>That of one boss. False where there is nothing to claim.</summary>
    internal static bool TakeShare()
    {
        if (Fallen is not [var boss, ..])
            return false;
        Stored.Strike(Due, boss);
        Stored.Note(Shares, boss);
        var present = new Present(TransactionSource.ClanReward, DetailSource.ClanReward);
        present.Give(prize);
        present.Show();
        return true;
    }

    protected override void OnBegin()
    {
        if (news == null)
        {
            PavoRequestBehaviour.InitClanBoss(); // somebody came here without asking how it stands
            return;
        }
        TakeTurnBack();
        ItemManager.isHome = false;
        WaitScene.HideLoading();
        SoundManager.instance.PlayMusic(GAMESTATE.MUSIC_CLAN, true);
        var boss = ClanBosses.Now;
        health.Jump(boss.currHp / (float)boss.startHp);
        health.text.Text = $"{Grouped(boss.currHp)} / {Grouped(boss.startHp)}";
        ShowPrize();
        var isOver = boss.currHp <= 0;
        txtFlights.Text = isOver ? Text("txt_boss_fallen") : Text("txt_survival_turn_left", FreeTurns);
        btnFight.Host.SetActive(!isOver && FreeTurns > 0);
        btnCrystal.Host.SetActive(!isOver && FreeTurns <= 0);
        btnCrystal.Set("crystal", Price, GoldInapp.CheckCrystal(Price));
        members.ShowEntry(Math.Max(0, news.members.FindIndex(static member => member.userId == GAMESTATE.user_id)));
    }

    void ShowPrize()
    {
        btnClaim.Host.SetActive(CanClaim);
        txtPrize.Host.SetActive(!CanClaim && ClanBosses.Now.currHp > 0);
    }

    [Scene("BossClan")]
    internal static IEnumerable<SceneObject> Build()
    {
        var ui = new ClanBossHome();
        var canvas = new Canvas("Clan boss")
        {
            new PlacePage(Place.People, "btn_clan", Text("btn_clan_boss"), null, "red-space")
            {
                new Sheet("Beast")
                {
                    new Rays(560, Ink.Danger),
                    Portrait.OfBoss(ClanBosses.Slot, 600, 290).At(0, -14),
                    new Label(ClanBosses.Name, 42, Color.White, Width, 58) { LetterSpacing = 2, Outline = 4, OutlineColor = Color.Hex("#65072A") }.Pin(0.5f, 1)
                        .At(0, 0),
                    new CountdownPill("", 200) { Left = static () => ItemManager.ConvertTimestampToUTCtime(ClanBosses.Now.endTime) - TimeFromToGoogle.UtcNow }
                        .Pin(1, 0).At(0, 0),
                }.Sized(Width, 370).At(0, 290),
                new ProgressBar(Width, 0, Ink.Danger, 40, "") { new Icon("skull", 62).Pin(0, 0.5f).At(-12, 2) }.At(0, 72).Out(out ui.health),
                Prize(ui).At(0, -24),
                new RecycledList(Width, 256, RowHeight, MakeRow, FillRow) { Count = news?.members.Count ?? 0 }.At(0, -224).Out(out ui.members),
                new Column(12, Width, 150)
                {
                    new Label("", 26, Ink.Ice, Width, 34).Out(out ui.txtFlights),
                    new Row(0)
                    {
                        new MainButton(Text("btn_fight"), UiCustomClanBoss.Show, 460, 104, "swords").OnEnter().Out(out ui.btnFight),
                        new PriceButton(Text("btn_fight"), UiCustomClanBoss.Show, 384, 104, "gold").Out(out ui.btnCrystal),
                    },
                }.At(0, -434),
            }.Out(out PlacePage page),
        };
        page.foot.buttons[page.foot.Selected].Clicked += static () => EventBackButton.Instance.HandlerClick(); // the clan's own page
        yield return canvas.Host;
        yield return new("Screen") { ui };
        yield return new("Back") { new EventBackButton { type = EventBackButton.SecondaryScreen } };
    }

    static Well Prize(ClanBossHome ui)
    {
        var things = new Row(12);
        foreach (var item in prize)
            things.Add(RewardLook.Cell(item.Kind, item.Amount, 92));
        return new(Width, 120)
        {
            new Label(Text("txt_when_it_falls"), 24, Ink.Ice, 300, 64, Align.Left, wrap: true).Pin(0, 0.5f).At(24, 0).Out(out ui.txtPrize),
            things.Pin(1, 0.5f).At(-20, 0),
            new SmallButton(Text("btn_claim"), ui.Claim, 190, "green", height: 76).Pin(0, 0.5f).At(70, 0).OnEnter().Breathing().Out(out ui.btnClaim),
        };
    }

    static SceneObject MakeRow() => new Tile(Width, RowHeight - 6)
    {
        new Label("", 24, Ink.Dim, 50, 34).Named("Place").Pin(0, 0.5f).At(8, 0),
        new Face(1, 48).Named("Face").Pin(0, 0.5f).At(66, 0),
        new Label("", 24, width: 330, height: 34, align: Align.Left).Named("Name").Pin(0, 0.5f).At(130, 0),
        new Label("", 24, Ink.Gold, 150, 34, Align.Right).Named("Points").Pin(1, 0.5f).At(-22, 0),
    }.Host;

    static void FillRow(SceneObject row, int index) => UIClanInfor.Fill(row, index, news.members[index]);
}
