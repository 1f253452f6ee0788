namespace Torvane;

/// <summary>Lobs objects onto random places of a grid, where they are told to go off.</summary>
public class WKGridThrower : Component
{
    public Template objectPrefab;
    public string landingMethod = "Explode";
    public FloatRange rndOffsetX, rndOffsetY;
    public float throwGap = 0.15f;
    public int numThrows = 4;
    public int jumpPower = 7, jumpNum = 1;
    public float jumpDuration = 1;
    public Ease jumpEase = Ease.Linear;
    public SoundEffect soundEffect;
    public WKGridRandomPoints grid;

    /// <summary>Told where each one will land, so that the place can be marked.</summary>
    public Action<Vector2, float> onThrow;

    public void ThrowObjects() => Run(CorThrowObjects());

    public void ThrowObject(Vector2 landing)
    {
        var thrown = PoolUtils.Spawn(objectPrefab, Transform.Position);
        thrown.JumpTo(landing, jumpPower, jumpNum, jumpDuration).With(jumpEase).Then(() =>
        {
            if (thrown != null && !string.IsNullOrEmpty(landingMethod))
                thrown.Host.Tell(landingMethod);
        });
        soundEffect?.Play();
        onThrow?.Invoke(landing, jumpDuration);
    }

    IEnumerator<Wait> CorThrowObjects()
    {
        foreach (var point in grid.GetRandomPoints(numThrows))
        {
            ThrowObject(rndOffsetX.isDefault && rndOffsetY.isDefault ? point : point + new Vector2(rndOffsetX.GetRandomWithin(), rndOffsetY.GetRandomWithin()));
            yield return throwGap;
        }
    }
}
