namespace Torvane;

/// <summary>Whom it shoots at. Shots take a while to arrive, so it leaves a target as soon as enough of them are on their way.</summary>
public partial class WKPlayerAI
{
    const float Below = 0.4f, Flight = 1.2f, Enough = 1.2f;

    /// <summary>Targets that it leaves alone, and until when.</summary>
    readonly Dictionary<Enemy, double> spared = [];

    Enemy target;
    float firstHp, lastHp;
    double aimedAt, hurtAt;

    float power = 8;       // the damage of its weapon in a second, as far as it has seen
    double dealt, dealtAt;
    double harmedAt;       // when anything took damage last

    /// <summary>Where it has to stand to hit its target.</summary>
    float AimX(Vector2 from)
    {
        MeasurePower();
        if (target != null)
            Judge(from);
        if (!IsTarget(target, from) || IsSpared(target))
            Aim(NextTarget(from));
        return target != null ? target.centerPos.X : 0;
    }

    void Aim(Enemy next)
    {
        target = next;
        aimedAt = hurtAt = Time.Now;
        firstHp = lastHp = next != null ? next.hp : 0;
    }

    void Judge(Vector2 from)
    {
        const float Patience = 2, Pause = 6;
        if (Math.Abs(target.centerPos.X - from.X) > Below)
        {
            Aim(target);
            return;
        }
        if (target.hp < lastHp)
            (lastHp, hurtAt) = (target.hp, Time.Now);
        // What takes no harm for a while is protected by something else.
        if (Time.Now - hurtAt > Patience)
            spared[target] = Time.Now + Pause;
        else if ((Time.Now - aimedAt) * power > firstHp * Enough)
            spared[target] = Time.Now + Flight;
    }

    /// <summary>The quickest to reach, and the lower ones first, for they are the danger.</summary>
    Enemy NextTarget(Vector2 from)
    {
        const float Spared = 100;
        Enemy next = null;
        var least = float.MaxValue;
        foreach (var enemy in GameManager.aliveEnemies)
        {
            if (!IsTarget(enemy, from))
                continue;
            var at = enemy.centerPos;
            var effort = Math.Abs(at.X - from.X) + (at.Y - from.Y) * 0.15f + (IsSpared(enemy) ? Spared : 0) - (Flown?.Appeal(enemy) ?? 0);
            if (effort < least)
                (least, next) = (effort, enemy);
        }
        return next;
    }

    bool IsSpared(Enemy enemy) => spared.TryGetValue(enemy, out var until) && until > Time.Now;

    static bool IsTarget(Enemy enemy, Vector2 from)
    {
        const float Highest = 6.2f;
        return enemy != null && enemy.Host.Active && enemy.hp > 0 && enemy.isColliderEnabled && enemy.enableDamage && enemy.dmgRecvMult > 0
            && enemy.isInsideScreen && enemy.centerPos.Y > from.Y + 1 && enemy.centerPos.Y < Highest;
    }

    void MeasurePower()
    {
        const float Each = 0.5f, Fading = 0.95f;
        var seconds = Time.Now - dealtAt;
        if (seconds < Each)
            return;
        var total = GameManager.Instance.totalDamageDealt;
        if (total > dealt)
            harmedAt = Time.Now;
        power = Math.Max((float)((total - dealt) / seconds), power * Fading);
        (dealt, dealtAt) = (total, Time.Now);
    }
}
