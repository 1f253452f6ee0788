namespace Torvane;

/// <summary>How much a critical hit has taken. It rises, and goes back to the pool.</summary>
public sealed class CritTxt : Component
{
    const float Way = 1, Seconds = 0.7f;

    public Label text;

    [Template("Pools/CritTxt")]
    static SceneObject Build()
    {
        var text = new Label("", 46, Color.Hex("#DDFBFF"))
        {
            Outline = 4, OutlineColor = Color.Hex("#0A3A78"), SortingLayer = SortingLayers.Of("effect"), Order = 51,
        };
        return new("CritTxt", scale: 0.01f) { new CritTxt { text = text }, text.Host };
    }

    public void SetText(string txt)
    {
        text.Text = "!" + txt;
        Transform.MoveYTo(Transform.Position.Y + Way, Seconds).With(Ease.OutCubic).Then(EndShow);
    }

    void EndShow() => PoolUtils.Despawn(Transform, false);
}
