namespace Torvane;

/// <summary>A bullet that turns into a blast of the arena, shortly after it has left or when it leaves the field.</summary>
public class BullTrap : Component
{
    public float minTimeExplo = 0.2f, maxTimeExplo = 0.4f;
    public bool isActiveExplo;

    protected override void OnEnabled()
    {
        isActiveExplo = false;
        Run(Explo());
    }

    protected override void OnFrame()
    {
        if (isActiveExplo || CheckInsideCam())
            return;
        HaltAll();
        DoExplo();
    }

    public bool CheckInsideCam() => MathF.Abs(Transform.Position.Y) <= 6.7f && MathF.Abs(Transform.Position.X) <= 3.5f;

    public void DoExplo()
    {
        isActiveExplo = true;
        if (TrapManager.instance is { trapExplose: { } blasts })
            blasts.Active(true, Transform.Position);
        Host.SetActive(false);
    }

    IEnumerator<Wait> Explo()
    {
        yield return Rand.Range(minTimeExplo, maxTimeExplo);
        DoExplo();
    }
}
