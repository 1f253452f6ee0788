namespace Torvane;

/// <summary>Eats a look away, or brings it back, whenever its object is shown.</summary>
public class WKFadeMaterialValue : Component
{
    public Look mat;
    public float targetValue = 1;                 // 0 is whole, 1 is gone
    public float dur = 1;

    Tween twn;

    public float matVal
    {
        get => mat.Dissolve;
        set => mat.Dissolve = value;
    }

    public void SetVal(float val) => matVal = val;

    protected override void OnEnabled()
    {
        twn.Stop();
        twn = Tweens.Drive(this, matVal, targetValue, dur, SetVal).With(Ease.Linear);
    }

    protected override void OnDisabled() => twn.Stop();
}
