using System.Globalization;

namespace Torvane;

/// <summary>How a tour stands.</summary>
public enum EventState { Ended, OnGoing, OnRewarding, Coming }

/// <summary>One tour of the day: it is flown until <see cref="Reward"/>, and its prizes wait until <see cref="End"/>.</summary>
public readonly record struct Tour(string Date, DateTime Start, DateTime Reward, DateTime End)
{
    /// <summary>How the service names it, within its day.</summary>
    public string StartTime => Start.ToString("HH:mm:ss", CultureInfo.InvariantCulture);

    public string Id => $"{Date} {StartTime}";

    public EventState At(DateTime now) =>
        now < Start ? EventState.Coming : now <= Reward ? EventState.OnGoing : now <= End ? EventState.OnRewarding : EventState.Ended;

    /// <summary>The tours of a day, and the first one of the next.</summary>
    public static Tour[] Of(TournamentConfig config)
    {
        if (config is not { numTour: > 0 }
            || !DateTime.TryParseExact($"{config.date} {config.startTime}", "yyyy/MM/dd HH:mm:ss",
            CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var first))
            return [];
        var length = config.playDur + config.rewardDur;
        return
        [
            .. Enumerable.Range(0, config.numTour + 1).Select(i =>
            {
                var start = i < config.numTour ? first.AddMinutes(i * (length + config.waitDur)) : first.AddDays(1);
                return new Tour(i < config.numTour ? config.date : start.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture),
                    start, start.AddMinutes(config.playDur), start.AddMinutes(length));
            }),
        ];
    }
}
