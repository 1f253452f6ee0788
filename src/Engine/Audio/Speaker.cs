using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Torvane.Engine.Synthesis;

namespace Torvane.Engine;

/// <summary>The machine's sound device, which asks the <see cref="Mixer"/> for more on a thread of its own.</summary>
static unsafe class Speaker
{
    /// <summary>The library turns what comes from the middle down by 3.2 dB. This makes up for it.</summary>
    const float Volume = 1.4545f;

    static AudioStream stream;

    /// <summary>False where there is no device.</summary>
    public static bool Open()
    {
        HushAlsa();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
            return false;
        stream = Raylib.LoadAudioStream(ToneVoice.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.SetAudioStreamVolume(stream, Volume);
        Raylib.PlayAudioStream(stream);
        return true;
    }

    public static void Shut()
    {
        // Cut off in the middle of a wave it would click. What the speakers have been given already takes a moment.
        Audio.Volume = 0;
        Thread.Sleep(100);
        Raylib.StopAudioStream(stream);
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    /// <summary>Linux's sound library would fill the terminal with its woes where there is no device.</summary>
    static void HushAlsa()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var alsa)
            && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out var set))
            ((delegate* unmanaged[Cdecl]<void*, int>)set)((delegate* unmanaged[Cdecl]<void>)&Hush);
    }

    /// <summary>Takes no notice of what it is told.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hush() { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames) => Mixer.Mix(new(buffer, (int)frames * 2));
}
