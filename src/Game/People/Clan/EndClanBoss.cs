/*
 * Closes a battle against the clan's boss. Below builds the panel first, because Settle and
 * ShowPrize write to the controls it creates. Settle then reports the damage to the service and
 * shows at once what the boss has left, and the reply runs ShowPrize, which offers either the
 * claim button or the prize. ClickClaim runs ShowPrize again once the share is taken.
 */
using Torvane.Clan;

namespace Torvane;

/// <summary>
/// How a battle against the clan's boss ends: the clan hears of the damage, and sees what the boss has left, and what its fall brings each of them.
/// </summary>
public sealed class EndClanBoss : EndSharedBoss
{
    public ProgressBar health;
    public Label txtPrize;
    public Sheet prize;
    public SmallButton btnClaim;

    protected override string Boss => ClanBosses.Name;

    protected override void Settle(float damage)
    {
        var boss = ClanBosses.Now;
        // Judged by the health held here before the request goes out: 500 damage against 500 left
        // is a win, 499 is not.
        GameManager.Instance.UpdateEndingGameProfile(damage >= boss.currHp);
        ClanBossHome.Ask(new DamageClanBossRequest { userId = GAMESTATE.user_id, bossId = boss.id, damage = (long)damage }, _ => ShowPrize());
        // Damage beyond what is left stops at 0: 300 health and 450 damage leave 0, which also
        // hides the line about the coming prize.
        var left = Math.Max(0, boss.currHp - (long)damage);
        txtPrize.Host.SetActive(left > 0);
        // Both shares are of startHp: with 1000 at the start, 600 before the battle and 200
        // damage, the bar gets 0.6 and then 0.4. Without the cast to float the division would be
        // of whole numbers and give 0 for anything below full.
        health.Jump(boss.currHp / (float)boss.startHp);
        health.Value = left / (float)boss.startHp;
        health.text.Text = $"{Grouped(left)} / {Grouped(boss.startHp)}";
    }

    public void ClickClaim()
    {
        if (ClanBossHome.TakeShare())
            ShowPrize();
    }

    /// <summary>Whoever struck the last blow need not go elsewhere for his share.</summary>
    void ShowPrize()
    {
        // The reply can come after this page has gone, and then its controls must not be touched.
        if (this == null)
            return;
        // Button and prize lie at the same foot of the panel, so just one of them shows.
        btnClaim.Host.SetActive(ClanBossHome.CanClaim);
        prize.Host.SetActive(!ClanBossHome.CanClaim);
    }

    protected override Well Below()
    {
        var things = new Row(18);
        foreach (var item in ClanBossHome.prize)
        {
            var thing = new PriceTag("gift", item.Amount, 26);
            thing.icon.Picture = RewardLook.Of(item.Kind).Icon;
            things.Add(thing);
        }
        return new(Width - 60, 144)
        {
            new ProgressBar(Width - 110, 0, Ink.Danger, 40, "") { new Icon("skull", 62).Pin(0, 0.5f).At(-12, 2) }.Pin(0.5f, 1).At(0, -18).Out(out health),
            new Sheet("Prize")
            {
                new Label(Text("txt_when_it_falls"), 24, Ink.Ice, 210, 64, Align.Left, wrap: true).Pin(0, 0.5f).At(24, 0)
                    .Out(out txtPrize), things.Pin(1, 0.5f).At(-24, 0),
            }.Sized(Width - 60, 64).Pin(0.5f, 0).At(0, 8).Out(out prize),
            new SmallButton(Text("btn_claim"), ClickClaim, 210, "green", height: 72).Pin(0.5f, 0).At(0, 6).Breathing().Hidden().Out(out btnClaim),
        };
    }

    protected override void Leave() => PavoRequestBehaviour.InitClanBoss();
}
