/*
 * Flies a squad of small ships in, then sends them forward one after another to blow up. Plan
 * times it all: FlyIn places the ships, Rush starts a dash, and Explode shows a blast at the ship
 * wherever it is by then, hiding it after the last. At the top level a fifth ship, the leader,
 * follows with a longer dash and a row of blasts.
 */
namespace Torvane;

/// <summary>Small ships come up, salute, dash ahead and explode twice.</summary>
public sealed class SummonSuicideSquadSkill : TimedSkill
{
    const int EXPLOSION = 0, Last = 4;
    const float moveTime = 0.6f, shipWaitTime = 2, Behind = 6, Dash = 7, LongDash = 14, Shake = 0.5f, ShakeTime = 0.65f, Gap = 0.2f;

    static readonly float[] BEGIN_ANGLE = [-15, 15, -5, 5, 0];
    /// <summary>
    /// In the field, not relative to the player's ship. Build makes one ship for each entry,
    /// BEGIN_ANGLE needs as many, and the leader at index Last must be there.
    /// </summary>
    static readonly Vector2[] BEGIN_PHASE_POSITION = [new(-3.2f, -2), new(3.2f, -2), new(-2, -4), new(2, -4), new(0, -4)];

    public Transform[] SuicideShips = [];

    CameraShaking.ShakingData shakingData;

    public override int Id => 9;

    int numOfShip => Math.Clamp(SkillLevel, 1, Last);

    protected override void Prepare()
    {
        shakingData = new(this, true, Shake);
        updateProperty = () => Size(EXPLOSION);
    }

    protected override void Plan()
    {
        var begin = moveTime + SkillData.ExistTime + (numOfShip - 1) * Gap;
        At(0, FlyIn);
        for (var i = 0; i < numOfShip; i++)
        {
            var (ship, at) = (SuicideShips[i], begin + i * shipWaitTime);
            // The dash lasts 0.72 to 0.84 seconds, so the ship is still moving when its last blast
            // hides it at 0.6.
            At(at, () => Rush(ship, Dash * Rand.Range(1.2f, 1.4f)));
            At(at + moveTime / 2, () => Explode(ship));
            At(at + moveTime, () => Explode(ship, isLast: true));
        }
        if (SkillLevel < MAX_LEVEL)
            return;
        var (leader, end) = (SuicideShips[Last], begin + numOfShip * shipWaitTime);
        At(end, () => Rush(leader, LongDash * Rand.Range(0.9f, 1.2f), isLeader: true));
        At(end + moveTime / 2, () => CameraShaking.Inst?.StartShake(shakingData, ShakeTime));
        // Five blasts, from 0.36 to 0.6 seconds into the dash. The lambdas share one k, so isLast
        // is worked out inside the loop to give each its own value.
        for (var k = 6; k <= 10; k++)
        {
            var isLast = k == 10;
            At(end + k / 10f * moveTime, () => Explode(leader, isLast));
        }
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        foreach (var ship in SuicideShips)
        {
            Tweens.Stop(ship);
            ship.Host.SetActive(false);
        }
    }

    void FlyIn()
    {
        for (var i = 0; i < SuicideShips.Length; i++)
        {
            var ship = SuicideShips[i];
            Tweens.Stop(ship);
            ship.Host.SetActive(false);
            // Passes over ships beyond the level's number, except the leader at the top level.
            if (i >= numOfShip && (i < Last || SkillLevel < MAX_LEVEL))
                continue;
            // Must come before the next line, which reads Up to set the ship back along its own
            // heading.
            ship.Rotation = BEGIN_ANGLE[i];
            ship.ShowAt(BEGIN_PHASE_POSITION[i] - ship.Up * Behind, BEGIN_ANGLE[i]);
            // The leader gets no move: it stays at (0, -10), below the field's edge at -6.5, until
            // its Rush.
            if (i < Last)
                ship.MoveTo(BEGIN_PHASE_POSITION[i], moveTime).With(Ease.OutQuad);
        }
    }

    static void Rush(Transform ship, float distance, bool isLeader = false)
    {
        // The time grows with the distance, so the random factor changes how far a ship gets but
        // not its speed: 7 / 0.6 units a second, and twice that for the leader.
        ship.MoveTo(ship.Position + ship.Up * distance, moveTime * distance / (isLeader ? LongDash : Dash)).With(Ease.Linear);
        SoundManager.Instance.PlaySoundFx("Run Dash");
    }

    void Explode(Transform ship, bool isLast = false)
    {
        ShowNext(EXPLOSION, ship.Position);
        SoundManager.Instance.PlaySoundFx("Small Explosion 2", 1, 0.03f);
        if (isLast)
            ship.Host.SetActive(false);
    }

    [Template("Run/SummonSuicideSquad")]
    static SceneObject Build()
    {
        var skill = new SummonSuicideSquadSkill { acFire = ["Run Salute"] };
        // The leader takes the picture of the first ship again, since 4 % 4 + 1 is 1, at one and a
        // half times the size.
        SceneObject[] ships = [.. BEGIN_PHASE_POSITION.Select(static (_, i) => new SceneObject("Ship", active: false)
        {
            new SpriteRenderer("ships/skills/squad-" + (i % 4 + 1)) { Size = new Vector2(0.75f, 0.82f) * (i == Last ? 1.5f : 1), Order = 5 },
            new TrailRenderer("engine/trail", 0.3f) { Lifetime = 0.25f, Color = Color.Hex("#FFC05A").Fade(0.6f), Order = 4 },
        })];
        skill.SuicideShips = Array.ConvertAll(ships, static ship => ship.Transform);
        // Thirteen blasts cover one full run at the top level: two for each of four ships and five
        // for the leader.
        var arm = SkillParts.Arm(skill, null, (SkillParts.Blast("Blast", Color.Hex("#FFC05A")), 13));
        arm.Add(ships);
        return arm;
    }
}
