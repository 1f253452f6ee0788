/*
 * Serves the clips' calls for sound, particles, switches, screen shakes and pieces that fly off.
 * Each looks up its object by path, and does nothing when the object or the component is missing.
 * Sounds go through GetAudio, which may start from audioContainer, and shakes go through
 * BattleCamera, which is null outside the battle screen.
 */
namespace Torvane;

/// <summary>Calls that sound, burn, shake and throw things away.</summary>
public partial class WKAnimEvent
{
    const float LeastShake = 0.1f, MostShake = 0.5f;

    public Transform audioContainer;       // where the paths of sounds begin, if not at the root
    public float audioFadeOutTime = 0.4f;

    // Of what is thrown away.
    public float[] expTorque = [2, 3];
    public float expForce = 4, expGrav = 0.1f, expShrinkDur = 2;

    /// <summary>"path|true" plays it over what sounds already.</summary>
    public void OnPlayAudio(string argument)
    {
        Split(argument, out var path, out var oneShot);
        if (GetAudio(path) is not { } source)
            return;
        if (oneShot.Equals("true", StringComparison.OrdinalIgnoreCase))
            source.PlayOnce(source.Clip);
        else
            source.Play();
    }

    public void OnStopAudio(string path) => GetAudio(path)?.Stop();

    public void OnPlayAudioMaxVol(string path)
    {
        if (GetAudio(path) is not { } source)
            return;
        // OnFadeOutAudio leaves the source at volume 0, so a sound that has been faded needs this
        // to be heard again.
        source.Volume = 1;
        source.Play();
    }

    public void OnFadeOutAudio(string path)
    {
        if (GetAudio(path) is { } source)
            Tweens.Drive(source, () => source.Volume, volume => source.Volume = volume, 0, audioFadeOutTime).With(Ease.Linear);
    }

    public void OnPlayParticle(string path) => At<Particles>(path)?.Play();

    public void OnStopParticle(string path) => At<Particles>(path)?.Stop();

    public void OnEnableCollider(string pathAndOn) => Switch(pathAndOn, static path => path.Get<Collider>());

    public void OnEnableScript(string path) => SetScript(path, true);

    public void OnDisableScript(string path) => SetScript(path, false);

    public void OnSetLayer(string pathAndOrder)
    {
        if (Split(pathAndOrder, out var path, out var order) && int.TryParse(order, out var number) && At<SpriteRenderer>(path) is { } sprite)
            sprite.Order = number;
    }

    public void OnClearEffect(string path) => At<WKAutoClearEffect>(path)?.Clear();

    /// <summary>"path|x|y": throws a piece off, roughly that way.</summary>
    public void OnBlowAway(string argument)
    {
        var fields = argument.Split('|');
        if (GetObject(fields[0]) is not { } piece)
            return;
        var way = Vector2.Zero;
        // Both numbers are read before the piece is touched, so a bad one leaves it in place. With
        // fewer than three fields the direction stays zero and only the random push below counts.
        if (fields.Length >= 3 && !(Number(fields[1], out way.X) && Number(fields[2], out way.Y)))
            return;
        // Out of the boss's hierarchy, the piece no longer follows his movement or is hidden along
        // with him.
        piece.Transform.SetParent(null);
        var body = piece.GetOrAddComponent<Body>();
        body.Gravity = expGrav;
        // For "path|0|0" the upward part is 0.5 to 1, which times expForce 4 and the factor 0.7 to
        // 1 gives an impulse of 1.4 to 4.
        way += new Vector2(WKUtils.GetRandomPosOrNeg(0.5f, 1), Rand.Range(0.5f, 1));
        body.Impulse(way * expForce * Rand.Range(0.7f, 1));
        // expTorque is in radians: 2 to 3 become about 115 to 172 degrees, turning either way.
        var spin = float.RadiansToDegrees(expTorque.GetRandomWithin());
        body.SpinImpulse(Rand.Value > 0.5f ? spin : -spin);
        piece.Transform.ScaleTo(0.001f * piece.Transform.LocalScale.X, expShrinkDur).With(Ease.InQuad);
    }

    public void OnShakeScreen() => BattleCamera?.ShakeCamera(true, 1, 0.5f, 10, 90, false, true);

    /// <summary>
    /// The one number serves as length and, clamped, as the next argument too: 2 seconds pass 0.5,
    /// and 0.05 seconds pass 0.1.
    /// </summary>
    public void OnMiniShakeScreen(float seconds) =>
        BattleCamera?.ShakeContainer(seconds, Math.Clamp(seconds, LeastShake, MostShake), 10, 90, false, true);

    public void OnActivatePlayerWeapon(int isOn)
    {
        if (PlayerController.Instance != null)
            PlayerController.Instance.shootBanned = isOn == 0;
    }

    static CameraFollow BattleCamera => UIGameplay.instance != null ? CameraFollow.Instance.OrNull() : null;

    /// <summary>
    /// Sounds under audioContainer bypass At, whose cache knows only type and path and could not
    /// tell the two starting points apart.
    /// </summary>
    AudioSource GetAudio(string path) => audioContainer != null ? GetObject(path, audioContainer)?.Get<AudioSource>() : At<AudioSource>(path);

    void Switch(string pathAndOn, Func<SceneObject, Component> find)
    {
        if (Split(pathAndOn, out var path, out var on) && int.TryParse(on, out var number) && GetObject(path) is { } thing && find(thing) is { } component)
            component.On = number > 0;
    }

    void SetScript(string path, bool on)
    {
        // GetScript takes the first component from the game's own assembly, so the order of
        // components on the object decides which one is switched.
        if (GetScript(path) is { } script)
            script.On = on;
    }
}
