namespace Torvane;

/// <summary>The damage of this battle against a boss that many wear down, as it grows, and what it is good for. It stands where levels count their waves.</summary>
public sealed class DameInTurn : Component
{
    const float GiftSize = 34;

    public Label txtTotalDame;

    /// <summary>To the next prize of the world boss; against a clan's, to all that one flight can take from it.</summary>
    public ProgressBar road;

    /// <summary>The next prize.</summary>
    public Image next;

    /// <summary>What this flight has reached so far.</summary>
    public Column won;

    long shown = -1;
    int reached = -1;

    internal static Canvas Make()
    {
        var counter = new DameInTurn();
        return new("Damage", order: -1, layer: SortingLayers.Of("ui"))
        {
            counter,
            new Row(10)
            {
                new Icon("target", 28), new Label("0", 28, Ink.Gold) { Outline = 2.5f }.Out(out counter.txtTotalDame),
                new ProgressBar(150, 0, Ink.Gold, 18).Out(out counter.road), new Icon("gold", GiftSize).Out(out counter.next),
            }.Pin(1, 1).At(-30, -50),
            new Column(4).Pin(1, 1).At(-14, -120).Out(out counter.won),
        };
    }

    protected override void OnBegin() => next.Host.SetActive(BattleMode.Current.SharesBoss);

    protected override void OnFrame()
    {
        if (GameManager.Instance is not { checkGameOver: false } battle)
            return; // the result has taken it over
        if (battle.clanBossController is { } boss)
            CountClanBoss(boss);
        if ((long)ItemManager.totalDameInTurn == shown)
            return;
        shown = (long)ItemManager.totalDameInTurn;
        txtTotalDame.Text = Grouped(shown);
        if (BattleMode.Current.SharesBoss)
            ShowPrizes(ItemManager.totalDameBossWorld + shown);
        else
            road.Value = shown / (float)Math.Max(1, ClanBosses.Now.maxDamage);
    }

    void ShowPrizes(float damage)
    {
        var now = BossPrizes.ReachedBy(damage);
        if (now != reached)
        {
            if (reached >= 0)
                Celebrate(reached, now);
            reached = now;
            next.Host.SetActive(now < BossPrizes.All.Length);
            if (next.Host.ActiveSelf)
                next.Picture = RewardLook.Of(BossPrizes.All[now].Kind).Icon;
            road.Jump(0);
        }
        road.Value = BossPrizes.ProgressTo(now, damage);
    }

    void Celebrate(int from, int to)
    {
        for (var prize = from; prize < to; prize++)
        {
            var gift = new Image(RewardLook.Of(BossPrizes.All[prize].Kind).Icon, GiftSize, GiftSize);
            won.Add(gift);
            gift.Transform.PunchScale(0.8f, 0.5f, 4);
        }
        SoundManager.instance.PlaySoundFx("Reward", 0.6f);
    }

    /// <summary>One flight can only take so much from it. Then nothing hurts it any more, and it rages until the ship has to leave.</summary>
    void CountClanBoss(WKBossController boss)
    {
        const float Rage = 3, Patience = 8;
        var most = ClanBosses.Now.maxDamage;
        if (ItemManager.totalDameInTurn >= most)
            return;
        ItemManager.totalDameInTurn = Math.Min(most, boss.Multi_GetDamageTaken().Sum());
        if (ItemManager.totalDameInTurn < most || boss.hp <= 0)
            return;
        boss.SetImmortal(Rage, Rage);
        ToastManager.Show(Text("txt_clan_boss_rages"));
        After(Patience, GameManager.Instance.OutOfTime);
    }
}
