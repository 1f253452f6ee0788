namespace Torvane;

/// <summary>Fades by itself, with a look of its own.</summary>
public class WKCloakingInstance : WKCloaking
{
    public SpriteRenderer targetRenderer;         // its own where none is set

    protected override void OnWake()
    {
        base.OnWake();
        targetRenderer ??= Get<SpriteRenderer>();
        if (targetRenderer != null)
            targetRenderer.Look = mat = (mat ?? new()).Copy();
    }
}
