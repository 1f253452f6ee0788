using System.Collections.Concurrent;
using SkiaSharp;

namespace Torvane.Engine;

/// <summary>Draws pictures on worker threads: first those that a frame misses, then those that somebody has only asked for.</summary>
static class Easel
{
    /// <summary>One picture at one scale, to be drawn. It may stand in both queues, and is drawn once.</summary>
    internal sealed class Order(Picture picture, float scale, int round)
    {
        int taken;

        public Picture Picture => picture;

        public float Scale => scale;

        public bool IsMissed { get; set; }

        /// <summary>The pages have been emptied since.</summary>
        public bool IsOld => round != Easel.round;

        public bool TryTake() => !IsOld && Interlocked.Exchange(ref taken, 1) == 0;
    }

    static readonly ConcurrentQueue<Order> missed = new(), asked = new();
    static readonly BlockingCollection<(Order Order, SKBitmap Pixels)> drawn = [];
    static volatile int round;

    public static void Want(Picture picture, float scale, bool isMissed)
    {
        if (picture.Order is not { IsOld: false } order)
            order = picture.Order = new(picture, scale, round);
        else if (order.IsMissed || !isMissed)
            return;
        order.IsMissed = isMissed;
        (isMissed ? missed : asked).Enqueue(order);
        ThreadPool.UnsafeQueueUserWorkItem(static _ => DrawNext(), null);
    }

    /// <summary>The next picture that is done. Waits for it so many seconds, or for ever.</summary>
    public static bool TryTake(double seconds, out Picture picture, out SKBitmap pixels)
    {
        while (drawn.TryTake(out var next, seconds > 3600 ? Timeout.Infinite : (int)(seconds * 1000)))
        {
            (picture, pixels) = (next.Order.Picture, next.Pixels);
            if (!next.Order.IsOld)
            {
                picture.Order = null;
                return true;
            }
            pixels.Dispose();
        }
        (picture, pixels) = (null, null);
        return false;
    }

    /// <summary>Forgets all that was wanted.</summary>
    public static void Clear() => round++;

    static void DrawNext()
    {
        if ((missed.TryDequeue(out var order) || asked.TryDequeue(out order)) && order.TryTake())
            drawn.Add((order, Draw(order.Picture, order.Scale)));
    }

    /// <summary>On any thread. What cannot be drawn is logged, and a placeholder.</summary>
    public static SKBitmap Draw(Picture picture, float scale)
    {
        try
        {
            if (!picture.IsMissing)
                return Art.Draw(picture, scale);
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"Drawing the picture \"{picture.Path}\"");
        }
        return Placeholder();
    }

    public static SKBitmap Placeholder()
    {
        var bitmap = new SKBitmap(new SKImageInfo(34, 34, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(new(0x30, 0x00, 0x30));
        using var paint = new SKPaint { Color = new(0xFF, 0x00, 0xFF), IsStroke = true, StrokeWidth = 3, IsAntialias = true };
        canvas.DrawRect(2, 2, 30, 30, paint);
        canvas.DrawLine(2, 2, 32, 32, paint);
        canvas.DrawLine(32, 2, 2, 32, paint);
        canvas.Flush();
        return bitmap;
    }
}
