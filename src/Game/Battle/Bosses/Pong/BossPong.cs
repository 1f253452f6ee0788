namespace Torvane;

/// <summary>A boss plays, behind its shield. A ball that it misses stuns it.</summary>
public sealed class BossPong : WKPongGame
{
    const float Stun = 3;

    public WKBossController boss;
    public float blow = 5;                        // percent of the boss's health for the one that it misses

    protected override Transform Rival => boss.Transform;

    protected override void Enter()
    {
        boss.anim.Set("isPlayingPong", true);
        boss.EngageShield(true);
        boss.wkBossMovePong.Play();
        boss.Transform.MoveTo(new(0, boss.wkBossMovePong.bossOffsetY), Ready);
        boss.pongScaleT.ScaleTo(boss.pongScale, Ready);
    }

    protected override void Leave()
    {
        boss.anim.Set("isPlayingPong", false);
        boss.EngageShield(false);
        boss.wkBossMovePong.Stop();
        boss.pongScaleT.ScaleTo(1, Ready);
    }

    protected override void Lose()
    {
        boss.animEvent.OnMiniShakeScreen(0.5f);
        SoundManager.instance.PlaySoundFx("Big Explosion");
        BulletController.SpawnImpact("Explosion", boss.Transform.Position, 0, ImpactType.DeadExplosion, true, 3);
        boss.TakeDamageByBomb(blow);
        boss.ApplyStun(Stun);
    }

    protected override void Laugh() => boss.asPlayerDieLaugh.Play();
}
