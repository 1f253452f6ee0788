/*
 * Each time it is enabled, sets its pairs back to their stored places, shows them for warnDelay,
 * starts them together and switches its object off after the glide. WKAttack_PowerMatrix.Release
 * writes speeds and times before it enables the wave.
 */
namespace Torvane;

/// <summary>Shows how its pairs stand for a while; then they glide to its middle, and it is gone.</summary>
public class WKAttack_PowerMatrix_Wave : Component
{
    public WKAttack_PowerMatrix_NodePair[] pairs = [];
    public bool enableSpin;
    public WKSpin spin;
    public float warnDelay = 2, moveDuration = 8, shrinkDuration = 0.5f;

    // Where the pairs begin.
    public Vector2[] initPos = [];
    public float[] initRot = [];

    public void StorePos()
    {
        initPos = Array.ConvertAll(pairs, static pair => pair.Transform.LocalPosition);
        initRot = Array.ConvertAll(pairs, static pair => pair.Transform.LocalRotation);
    }

    public void ResetWave()
    {
        // Without an earlier StorePos this loop is empty and the pairs stay where they are.
        for (var i = 0; i < initPos.Length; i++)
            (pairs[i].Transform.LocalPosition, pairs[i].Transform.LocalRotation) = (initPos[i], initRot[i]);
    }

    protected override void OnEnabled()
    {
        ResetWave();
        spin.On = false;
        Run(CorMove());
    }

    IEnumerator<Wait> CorMove()
    {
        yield return warnDelay;
        if (enableSpin)
            spin.On = true;
        foreach (var pair in pairs)
        {
            (pair.moveDuration, pair.shrinkDuration) = (moveDuration, shrinkDuration);
            pair.Move();
        }
        // With 2, 8 and 0.5 seconds, nodes begin to shrink at 9.5 and the wave goes just after 10.
        yield return moveDuration;
        yield return Wait.Frame;
        Host.SetActive(false);
    }
}
