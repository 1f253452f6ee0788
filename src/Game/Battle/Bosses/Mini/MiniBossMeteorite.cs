namespace Torvane;

/// <summary>Loses a piece with each sixth of its health, one a second at most; the less is left of it, the denser its rings.</summary>
public class MiniBossMeteorite : Component
{
    const int FewestBullets = 6;
    const float HalfSize = 0.75f, Apart = 1.2f, BlastSize = 0.5f; // what flies on is still to be seen

    public SceneObject[] pieceMeteorite = [];  // six, in the order in which they fall off
    public QorCircleShot circle1, circle2, circle3;
    public SceneObject gun2;
    public Enemy enemy;
    public float hpCheck;
    public int totalPiece;

    protected override void OnBegin()
    {
        if (!enemy.isReSpawn)
            FlyOn();
        totalPiece = pieceMeteorite.Length;
        hpCheck = enemy.maxHp / totalPiece;
        Run(CheckState());
    }

    /// <summary>It is one of the two that it has split into.</summary>
    void FlyOn()
    {
        Transform.LocalScale *= HalfSize;
        enemy.healthBar.Host.SetActive(true);
        var side = Array.IndexOf(Transform.Parent.GetChildren(), Transform) % 2 == 0 ? 1 : -1;
        Transform.MoveXTo(Math.Clamp(Transform.Position.X + side * Apart, -2.4f, 2.4f), 0.5f).With(Ease.OutQuad);
        circle1._BulletNum = circle2._BulletNum = circle3._BulletNum = FewestBullets;
        if (side < 0)
            return;
        // Two nooses or two rows at once would close each other's gaps.
        foreach (var shot in Host.AllInChildren<QorStandingShot>(inactive: true))
            shot.Host.Destroy();
    }

    IEnumerator<Wait> CheckState()
    {
        while (totalPiece > 0)
        {
            yield return 1;
            if (enemy.hp > (totalPiece - 1) * hpCheck)
                continue;
            var lost = pieceMeteorite.Length - totalPiece--;
            pieceMeteorite[lost].SetActive(false);
            if (totalPiece == 0)
                continue;
            BulletController.SpawnImpact("EffDie", Transform.Position, 0, ImpactType.BulletImpact, false, BlastSize);
            if (lost == 2)
                gun2.SetActive(true);
            circle1._BulletNum = circle2._BulletNum = circle3._BulletNum = FewestBullets + lost;
        }
    }
}
