namespace Torvane;

/// <summary>
/// A blast that is used again and again. What one frame asks for is played at its end, on this object and its clones; more than they
/// can show is dropped. It may hurt the enemies around it.
/// </summary>
public class WKOneShotExplosion : Component
{
    public Particles psExp;
    public FloatRange rndRotation;                // degrees; none leaves it as it is
    public Sound[] acExp = [];
    public float volume = 1;
    public float soundGap;                        // seconds before the same sound is heard again
    public bool useMultiFx;                       // played by the shared player, one in a frame
    public int maxInstanceCount = 3;              // this one and its clones
    public float castExpRadius, castExpDamage;
    public float bossMultPerc;
    public bool isClone;

    readonly List<Vector2> positions = [];
    WKOneShotExplosion[] clones = [];
    List<Particles> parts;

    protected override void OnBegin()
    {
        if (isClone || maxInstanceCount < 2)
            return;
        WKDebug.Log(DevId.Sibrel, $"Instantiate WKOneShotExplosion {Host.Name} with {maxInstanceCount - 1} clones.");
        clones = new WKOneShotExplosion[maxInstanceCount - 1];
        for (var i = 0; i < clones.Length; i++)
        {
            clones[i] = Host.Copy().Get<WKOneShotExplosion>();
            clones[i].isClone = true;
            clones[i].psExp?.Stop();
        }
    }

    protected override void OnLateFrame()
    {
        if (positions.Count == 0)
            return;
        ActualExplodeAt(TakeAny());
        for (var i = 0; i < clones.Length && positions.Count > 0; i++)
            clones[i].ActualExplodeAt(TakeAny());
        positions.Clear();
    }

    public void ExplodeAt(Vector2 pos)
    {
        if (useMultiFx)
            WKUtils.PlayMultiFx(psExp, [new(pos, acExp.Length > 0 ? acExp[Rand.Looks.Range(0, acExp.Length)] : null)]);
        else
            positions.Add(pos);
    }

    public void ActualExplodeAt(Vector2 pos)
    {
        Transform.Position = pos;
        if (!rndRotation.isDefault)
            Transform.Rotation = Rand.Looks.Range(rndRotation.min, rndRotation.max);
        LetOut();
        SoundManager.instance.PlaySoundFx(acExp, volume, soundGap);
        if (castExpRadius > 0 && PlayerController.hasInstance)
            PlayerController.Instance.DealDamageInCircle(pos, castExpRadius, castExpDamage, bossMultPerc, DamageType.Explosion, 1);
    }

    /// <summary>All at once and here, for the next blast may move it on before this one is drawn.</summary>
    void LetOut()
    {
        parts ??= psExp.Host.AllInChildren<Particles>();
        foreach (var part in parts)
            foreach (var burst in part.Bursts)
                part.Emit(Rand.Looks.Range(burst.Least, burst.Most + 1));
    }

    Vector2 TakeAny()
    {
        var index = Rand.Looks.Range(0, positions.Count);
        var taken = positions[index];
        positions.RemoveAt(index);
        return taken;
    }
}
