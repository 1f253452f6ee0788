namespace Torvane;

/// <summary>One of ship 11's escorts on a menu, for as long as the ship shows its evolved form.</summary>
public sealed class UIDroneEvolve11 : Component
{
    public WKEvolve3Drone objDrone;

    /// <summary>Made hidden, beside the ship.</summary>
    internal static UIDroneEvolve11 Make(string escort, Vector2 at)
    {
        const float Size = 55;
        var body = Content.Load(escort).Build();
        (body.Transform.LocalPosition, body.Transform.LocalScale) = (at, new(Size));
        var shown = new UIDroneEvolve11 { objDrone = body.Get<WKEvolve3Drone>() };
        shown.objDrone.isUI = true;
        _ = new SceneObject("Escort", active: false) { shown, body };
        return shown;
    }

    public void Show(int indexSkin)
    {
        Host.SetActive(true);
        objDrone.RefreshSkin(indexSkin);
        objDrone.Spawn();
        HaltAll();
        Run(Leave());
    }

    public void Hide() => Host.SetActive(false);

    IEnumerator<Wait> Leave()
    {
        const float Leaving = 0.5f;
        yield return WKShipSkinController.UI_EVOLVE_OUT_DELAY(0);
        objDrone.Despawn(false);
        yield return Leaving;
        Hide();
    }
}
