namespace Torvane.TZScript.Gameplay.Companion;

/// <summary>A creature that comes through a portal beside the ship, stays for a while, and leaves as it came.</summary>
public sealed class BaseCompanion : Component
{
    const float Closing = 0.2f;                 // of the time that it takes to open

    public Transform tfSpawnPos;                // the portal
    public Particles spawnEffect;
    public BaseCompanionElement baseCompanionElement;
    public Transform startSpawnPos, endSpawnPos, despawnPos;
    public float spawnDelay = 1;                // of the portal, and of each way through it
    public float lifetime = 10;

    protected override void OnBegin()
    {
        if (ShipConfig.instance.cpnd is [var seconds, ..])
            lifetime = seconds;
        Run(Live());
    }

    IEnumerator<Wait> Live()
    {
        var creature = baseCompanionElement;
        yield return Open();
        creature.Transform.Position = startSpawnPos.Position;
        creature.Transform.LocalScale = default;
        creature.Host.SetActive(true);
        creature.Transform.ScaleTo(1, spawnDelay);
        yield return creature.Run(creature.DoMove(endSpawnPos.Position, spawnDelay));
        Close();
        creature.isIdle = true;
        yield return lifetime;
        yield return Open();
        creature.isIdle = false;
        creature.Transform.ScaleTo(0, spawnDelay).With(Ease.InQuad);
        yield return creature.Run(creature.DoMove(despawnPos.Position, spawnDelay));
        yield return Close();
        Host.Destroy();
    }

    float Open()
    {
        spawnEffect.Play();
        tfSpawnPos.LocalScale = default;
        tfSpawnPos.ScaleTo(1, spawnDelay).With(Ease.OutBack);
        return spawnDelay;
    }

    float Close()
    {
        spawnEffect.Stop();
        tfSpawnPos.ScaleTo(0, spawnDelay * Closing);
        return spawnDelay * Closing;
    }
}

/// <summary>What swims there. It looks where it goes, along its up axis.</summary>
public abstract class BaseCompanionElement : Component
{
    public float moveSpeed = 1, rotationSpeed = 1;

    /// <summary>It does as it likes.</summary>
    public bool isIdle;

    public abstract void OnIdle();

    /// <summary>Goes to a place, ever slower.</summary>
    public IEnumerator<Wait> DoMove(Vector2 end, float duration)
    {
        const float There = 0.01f;
        var turn = WKUtils.Get2DRotationToward(end, Transform.Position);
        for (var elapsed = 0f; elapsed < duration && Vector2.Distance(Transform.Position, end) > There; elapsed += Time.Delta)
        {
            var share = elapsed / duration;
            Transform.Position = Vector2.Lerp(Transform.Position, end, share);
            Turn(turn, share);
            yield return Wait.Frame;
        }
        (Transform.Position, Transform.Rotation) = (end, turn);
    }

    protected override void OnFrame()
    {
        if (isIdle)
            OnIdle();
    }

    protected void Turn(float to, float share) => Transform.Rotation += WKUtils.ShortWay(to - Transform.Rotation) * Math.Clamp(share, 0, 1);
}
