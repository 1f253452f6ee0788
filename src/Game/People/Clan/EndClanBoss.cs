using Torvane.Clan;

namespace Torvane;

/// <summary>How a battle against the clan's boss ends: the clan hears of the damage, and sees what the boss has left.</summary>
public sealed class EndClanBoss : EndSharedBoss
{
    public ProgressBar health;

    protected override string Boss => ClanBosses.Name;

    protected override void Settle(float damage)
    {
        var boss = ClanBosses.Now;
        GameManager.Instance.UpdateEndingGameProfile(damage >= boss.currHp);
        ClanBossHome.Ask(new DamageClanBossRequest { userId = GAMESTATE.user_id, bossId = boss.id, damage = (long)damage });
        var left = Math.Max(0, boss.currHp - (long)damage);
        health.Jump(boss.currHp / (float)boss.startHp);
        health.Value = left / (float)boss.startHp;
        health.text.Text = $"{Grouped(left)} / {Grouped(boss.startHp)}";
    }

    protected override Well Below() => new(Width - 60, 100)
    {
        new ProgressBar(Width - 110, 0, Ink.Danger, 40, "") { new Icon("skull", 62).Pin(0, 0.5f).At(-12, 2) }.Out(out health),
    };

    protected override void Leave() => PavoRequestBehaviour.InitClanBoss();
}
