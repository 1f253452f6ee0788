namespace Torvane;

/// <summary>Loses a piece with each sixth of its health; the less is left of it, the denser its rings.</summary>
public class MiniBossMeteorite : Component
{
    const int FewestBullets = 6;

    public SceneObject[] pieceMeteorite = [];  // six, in the order in which they fall off
    public QorCircleShot circle1, circle2, circle3;
    public SceneObject gun2;
    public Enemy enemy;
    public float hpCheck;
    public int totalPiece;

    protected override void OnBegin()
    {
        totalPiece = pieceMeteorite.Length;
        hpCheck = enemy.maxHp / totalPiece;
        Run(CheckState());
    }

    IEnumerator<Wait> CheckState()
    {
        while (totalPiece > 0)
        {
            yield return 1;
            var isLast = totalPiece == 1;
            if (isLast ? enemy.hp > 0 : !IsIn(totalPiece))
                continue;
            var lost = pieceMeteorite.Length - totalPiece--;
            pieceMeteorite[lost].SetActive(false);
            if (isLast)
                continue;
            BulletController.SpawnImpact("EffDie", Transform.Position, 0, ImpactType.BulletImpact, false, 1);
            if (lost == 2)
                gun2.SetActive(true);
            circle1._BulletNum = circle2._BulletNum = circle3._BulletNum = FewestBullets + lost;
        }
    }

    /// <summary>Whether its health lies in the band in which it still has so many pieces. One that was skipped is not caught up.</summary>
    bool IsIn(int pieces) => enemy.hp >= (pieces - 2) * hpCheck && enemy.hp <= (pieces - 1) * hpCheck;
}
