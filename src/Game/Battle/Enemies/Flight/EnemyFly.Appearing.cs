namespace Torvane;

/// <summary>Enemies that appear out of nothing, with or without a flash that announces them.</summary>
public partial class EnemyFly
{
    const float FlashTime = 0.2f;

    public int nextPosision = 1;

    /// <summary>To the next point of its path, where it fires.</summary>
    public void MoveTele()
    {
        nextPosision %= flight.paths.Length; // one that has no second place stays
        Keep(Transform.LocalMoveTo(flight.paths[nextPosision], flight.durationMoveTele).With(Ease.Linear)).Then(() =>
        {
            if (enemeGunCtr != null)
                enemeGunCtr.SetAnim(1);
        });
        nextPosision = (nextPosision + 1) % flight.paths.Length;
    }

    void Appear()
    {
        if (flight.isNewApear == EnemyFlyObject.InFlash)
            Run(TeleApear());
        else if (flight.isNewApear == EnemyFlyObject.FromCloseBy)
            Run(ScaleApear());
        else if (Get<HeroModeEnemyFly>() is { } arrival)
        {
            arrival.startPoint = flight.paths[^1];
            arrival.StartInit();
        }
    }

    static void Announce(Vector2 at, string what)
    {
        if (PoolUtils.Spawn("FxEnemyTele", at) is { } flash)
            flash.Host.Name = "FxEnemyTele " + what;
    }

    IEnumerator<Wait> StartTeleMove()
    {
        yield return Math.Max(0, flight.durationMove - 1);
        var from = flight.paths[(nextPosision + flight.paths.Length - 1) % flight.paths.Length];
        Announce(from, nameof(StartTeleMove));
        yield return FlashTime;
        Transform.LocalPosition = from;
        MoveTele();
    }

    IEnumerator<Wait> TeleApear()
    {
        yield return Math.Max(0, flight.durationMove - 1);
        Announce(flight.paths[^1], nameof(TeleApear));
        yield return FlashTime;
        Transform.LocalPosition = flight.paths[^1];
        EndMove();
    }

    /// <summary>Drops in from close to the eye, where it is too near to be seen sharply. Until it is down nothing touches it.</summary>
    IEnumerator<Wait> ScaleApear()
    {
        const float Close = 10, DropTime = 0.4f, Faint = 0.1f;
        yield return flight.durationMove;
        SwitchHitBox(false);
        Transform.LocalPosition = flight.paths[^1];
        Transform.LocalScale = new(Close);
        foreach (var part in Host.AllInChildren<SpriteRenderer>()) // also what it carries: so large, its light would flash
        {
            var alpha = part.Alpha;
            Tweens.Drive(part, Faint * alpha, alpha, DropTime, faint => part.Alpha = faint).With(Ease.InQuad);
        }
        Transform.ScaleTo(BattleMode.Current.EnemySize, DropTime).Then(EndMove);
    }
}
