/*
 * Leads a pair of guards from entry to death. StartPlay brings both in and resets the turn and the
 * timer, OnFrame hands out the shots, and OnTinySnowmanDead calls End once neither is left.
 */
namespace Torvane.YRD.Boss;

/// <summary>Brings two guards in, lets them shoot in turn, and tells when both are dead.</summary>
public sealed class TinySnowmanControl : Component
{
    public TinySnowman tinySnowmanLeft, tinySnowmanRight;
    public int currentSnowman;                    // who shoots next: 0 left, 1 right
    public Vector2 leftAnchorPoint = new(-2, 0), rightAnchorPoint = new(2, 0);
    public float attackInterval = 1, attackTimer;
    public Action onEndCallback;

    public void StartPlay()
    {
        Host.SetActive(true);
        currentSnowman = 0;
        tinySnowmanLeft.OnAppear(leftAnchorPoint);
        tinySnowmanRight.OnAppear(rightAnchorPoint);
        attackTimer = attackInterval;
    }

    /// <param name="id">0 left, 1 right.</param>
    public void OnTinySnowmanDead(int id)
    {
        (id == 0 ? tinySnowmanLeft : tinySnowmanRight).Dead();
        if (tinySnowmanLeft.IsDead && tinySnowmanRight.IsDead)
            End();
    }

    public void End()
    {
        // Goes first, so that a callback which calls StartPlay again isn't switched off
        // afterwards.
        Host.SetActive(false);
        onEndCallback?.Invoke();
    }

    protected override void OnFrame()
    {
        if (attackTimer > 0)
        {
            attackTimer -= Time.Delta;
            return;
        }
        (currentSnowman == 0 ? tinySnowmanLeft : tinySnowmanRight).Attack();
        // The turn changes even if the guard didn't shoot, so a lone survivor fires at every
        // second interval: about every 2 seconds with attackInterval at 1.
        currentSnowman = 1 - currentSnowman;
        attackTimer = attackInterval;
    }
}
