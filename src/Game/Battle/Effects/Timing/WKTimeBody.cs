namespace Torvane;

/// <summary>Remembers where a thing was, frame by frame, and takes it there again, forwards or back.</summary>
public sealed class WKTimeBody : Component
{
    /// <summary>From the first recording until a playback ends. The ship stands still meanwhile.</summary>
    public static bool isPlayingRewind;

    /// <summary>Seconds for which a recording slows the battle down, and again to let it go.</summary>
    public static float maxRecordTime = 1.45f;

    public const int trimPoints = 1;

    public bool stopsShip = true;                 // while it records and plays

    public List<WKPointInTime> points = [];
    public int playIndex;

    bool isRecording;
    int step; // from one point to the next: 0 while nothing is played

    public void StartRecording()
    {
        isPlayingRewind |= stopsShip;
        isRecording = true;
        step = playIndex = 0;
        points.Clear();
    }

    public void StopRecording()
    {
        if (isRecording)
            End();
    }

    /// <param name="fromStart">Else from where the last playback was stopped.</param>
    public void PlayForward(bool fromStart) => Play(fromStart ? 0 : playIndex, 1);

    /// <param name="fromEnd">Else from where the last playback was stopped.</param>
    public void PlayBackward(bool fromEnd) => Play(fromEnd ? points.Count - 1 : playIndex, -1);

    public void StopPlaying() => step = 0;

    /// <summary>Forgets the oldest of its way. Once a frame it keeps a long recording as long as it is.</summary>
    public void TrimRange() => points.RemoveRange(0, Math.Min(trimPoints, points.Count));

    protected override void OnFrame()
    {
        if (Time.Delta == 0)
            return; // a pause is no part of it
        if (isRecording)
            points.Add(new(Transform.Position, Transform.Rotation, Transform.LocalScale));
        else if (step != 0)
            Advance();
    }

    protected override void OnDisabled()
    {
        if (isRecording || step != 0)
            End();
    }

    /// <summary>Nothing else moves it from now on.</summary>
    void Play(int from, int by)
    {
        isRecording = false;
        (playIndex, step) = (Math.Clamp(from, 0, Math.Max(0, points.Count - 1)), by);
        Tweens.Stop(Transform);
        if (Get<Body>() is { } body)
            (body.Kinematic, body.Velocity, body.Spin) = (true, default, 0);
        if (points.Count == 0)
            End();
    }

    void Advance()
    {
        (Transform.Position, Transform.Rotation, Transform.LocalScale) = points[playIndex];
        if (playIndex + step < 0 || playIndex + step == points.Count)
            End();
        else
            playIndex += step;
    }

    void End()
    {
        isPlayingRewind &= !stopsShip;
        (isRecording, step) = (false, 0);
    }
}

public readonly record struct WKPointInTime(Vector2 Position, float Rotation, Vector2 Scale);
