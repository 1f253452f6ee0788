namespace Torvane;

/// <summary>Two batches of rockets come in at the upper edge and seek the ship.</summary>
public sealed class RocketRainSkill : Component
{
    const float Side = 1.8f, Height = 6, Notice = 1;

    public Particles callSupportParticle;
    public QorHomingShot[] squad = [];

    Transform character;

    /// <summary>How many rockets each batch has: two at the first level.</summary>
    public int SkillLevel { set => Array.ForEach(squad, shot => shot._BulletNum = 1 + value); }

    public float Damage { set => Array.ForEach(squad, shot => shot.damage = value); }

    public void Initialize(Transform character) => this.character = character;

    public void SkillActivation()
    {
        callSupportParticle?.Restart();
        After(Notice, Fire);
    }

    public void Stop() => Cancel(Fire);

    void Fire()
    {
        for (var i = 0; i < squad.Length; i++)
        {
            squad[i].Transform.Position = new(Math.Clamp(character.Position.X, -1, 1) + (i % 2 == 0 ? -Side : Side), Height);
            squad[i].Shot();
        }
    }
}
