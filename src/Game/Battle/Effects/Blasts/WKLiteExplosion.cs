namespace Torvane;

/// <summary>A small blast wherever it is told to: an enemy's kills the ship in its circle, one of the player's side hurts the enemies there.</summary>
public class WKLiteExplosion : Component
{
    static readonly List<Hit> hits = [];

    public bool isEnemy;
    public float damage = 10;
    public float radius = 1.5f;
    public int hitMask;                           // where an enemy's blast looks for the ship
    public Particles fxExplosion;
    public int instanceCount = 1;                 // blasts that can be seen at once
    public Sound acExplosion;
    public Sound[] acExplosions = [];
    public AudioSource aSrc;                      // plays in place of the sound manager
    public float audioMinGap = 0.2f;

    Particles[] fxs = [];
    Particles _fx;
    int index;
    double audioFreeAt;

    protected override void OnWake()
    {
        if (instanceCount < 2)
            return;
        fxs = new Particles[instanceCount];
        fxs[0] = fxExplosion;
        for (var i = 1; i < fxs.Length; i++)
            fxs[i] = fxExplosion.Host.Copy().Get<Particles>();
    }

    public void ExplodeAt(Vector2 pos)
    {
        if (fxs.Length > 0)
            index = (index + 1) % fxs.Length;
        _fx = fxs.Length > 0 ? fxs[index] : fxExplosion;
        _fx.Transform.Position = pos;
        _fx.Restart();
        PlaySound();
        if (isEnemy)
            KillShip(pos);
        else if (GameManager.hasInstance)
            foreach (var enemy in GameManager.Instance.GetAliveEnemiesInCircleByRaycast(pos, radius, true))
                enemy.TakeDamageByLazer(damage, 0, DamageType._NONE, 1);
    }

    void PlaySound()
    {
        if (aSrc == null)
        {
            if (acExplosions.Length > 0)
                SoundManager.instance.PlaySoundFx(acExplosions, 1, audioMinGap);
            else
                SoundManager.instance.PlaySoundFx(acExplosion, 1, audioMinGap);
            return;
        }
        if (Time.Now < audioFreeAt)
            return;
        aSrc.Play();
        audioFreeAt = Time.Now + audioMinGap;
    }

    void KillShip(Vector2 pos)
    {
        var player = Player.Instance;
        if (player == null)
            return;
        Physics.OverlapCircle(pos, radius, hitMask, hits);
        if (hits.Exists(hit => hit.Object == player.Host) && !player.SafeLife)
            player.Die(false, "LiteExplosion " + Host.Name);
    }
}
