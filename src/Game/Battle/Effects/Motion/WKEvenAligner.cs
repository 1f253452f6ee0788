namespace Torvane;

/// <summary>Spreads those objects that are shown evenly over a row of places.</summary>
public class WKEvenAligner : Component
{
    public Transform[] anchors = [];
    public SceneObject[] objects = [];

    public void Align()
    {
        var shown = Array.FindAll(objects, static thing => thing.ActiveSelf);
        if (shown.Length == 0)
            return;
        var step = anchors.Length / shown.Length;
        for (var i = 0; i < shown.Length && i * step < anchors.Length; i++)
            shown[i].Transform.Position = anchors[i * step].Position;
    }

    protected override void OnBegin() => Align();
}
