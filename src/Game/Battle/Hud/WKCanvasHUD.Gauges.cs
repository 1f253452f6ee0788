/*
 * Shows the fuel for slow motion, the temperature and the goo, and tints the screen by temperature
 * state. SetTemperature only stores values and raises needUpdateTemp; ShowTemperature writes what
 * it is given to the gauges and lets ShowGauge show or fade each. SetScreenColorTemp works apart
 * from them and acts on a change of state. The running tweens are kept in fields, so that a later
 * call can stop them.
 */
using System.Globalization;

namespace Torvane;

/// <summary>Fuel for slow motion, and the ship's temperature and goo.</summary>
public partial class WKCanvasHUD
{
    const float Neutral = 50, Hot = 70, Cold = 30;
    const float GaugeAlpha = 0.9f, GaugeFade = 0.3f, GaugeStay = 1, TintTime = 0.4f;

    public WKProgressBar progTimeFuel;
    public SceneObject timeFuelContainer;
    public CanvasGroup cgFuel, cgFuelBG;
    public Vector2 maxTimeFuelBGScale = new(1.4f, 1.2f);

    public CanvasGroup cgTemp, cgGoo;
    public Label txtTemp;
    public Image imgTemp, imgTempEnd, imgGoo, imgScreenColor;
    public SceneObject gooHint;             // to shake it off
    public Color colorTempNorm = new(0.5f, 0.5f, 0.5f), colorTempBurn = new(1, 0, 0), colorTempCold = new(0, 0, 1);
    public Color screenColorNormal = new(0, 0, 0, 0), screenColorBurned = new(1, 0.25f, 0.05f, 0.1f), screenColorChilled = new(0.2f, 0.6f, 1, 0.12f),
        screenColorFrozen = new(0.55f, 0.85f, 1, 0.24f);

    public float gooAmount;
    public float _tempInFrame = Neutral, _gooInFrame;
    public bool needUpdateTemp;
    public TemperatureState curTempState;

    Tween tempFade, gooFade, screenTint, fuelFade, fuelBGFade, fuelBGScale;

    public void ShowTimeFuel(bool shown)
    {
        if (cgFuel == null || !Battle.Mode.HasBoosters)
            return;
        fuelFade.Stop();
        fuelBGFade.Stop();
        fuelBGScale.Stop();
        // These run unscaled, as slow motion would stretch them too.
        fuelFade = cgFuel.FadeTo(shown ? 0.8f : 0.3f, shown ? 0.1f : 0.2f).Unscaled();
        fuelBGFade = cgFuelBG.FadeTo(shown ? 0.15f : 0, 0.3f).Unscaled();
        // The background shrinks to its own size when shown, and grows to maxTimeFuelBGScale while
        // it fades out.
        fuelBGScale = cgFuelBG.Transform.ScaleTo(shown ? Vector2.One : maxTimeFuelBGScale, shown ? 0.2f : 0.3f).Unscaled();
    }

    /// <summary>Shown at the end of the frame. A value below 0 leaves the last one.</summary>
    /// <param name="temperature">0 to 100; 50 is neutral.</param>
    /// <param name="goo">0 to 1.</param>
    public void SetTemperature(float temperature, float goo)
    {
        if (temperature >= 0)
            _tempInFrame = temperature;
        if (goo >= 0)
            _gooInFrame = goo;
        needUpdateTemp = true;
    }

    public void SetScreenColorTemp(TemperatureState state)
    {
        // The same state again must not restart the tint. Without the image the state is not
        // stored either, so it still counts as new later.
        if (curTempState == state || imgScreenColor == null)
            return;
        curTempState = state;
        screenTint.Stop();
        screenTint = imgScreenColor.ColorTo(state switch
        {
            TemperatureState.burned => screenColorBurned,
            TemperatureState.chilled => screenColorChilled,
            TemperatureState.frozen => screenColorFrozen,
            _ => screenColorNormal,
        }, TintTime).With(Ease.Linear);
    }

    void ShowTemperature(float temperature, float goo)
    {
        // Without the temperature gauge the goo is not updated either.
        if (cgTemp == null)
            return;
        gooAmount = goo;
        imgGoo.Amount = gooAmount;
        gooHint.SetActive(gooAmount > 0);
        ShowGauge(cgGoo, ref gooFade, gooAmount > 0);
        // Compared exactly: at 50.2 the gauge stays, though its text reads 50.
        ShowGauge(cgTemp, ref tempFade, temperature != Neutral);
        txtTemp.Text = temperature.ToString("F0", CultureInfo.InvariantCulture) + "º";
        imgTemp.Amount = temperature / 100;
        // 70 and above is hot, 30 and below cold; between them the normal colour holds.
        imgTemp.Tint = imgTempEnd.Tint = temperature >= Hot ? colorTempBurn : temperature <= Cold ? colorTempCold : colorTempNorm;
    }

    /// <summary>A gauge that is no longer needed stays for a moment, then fades.</summary>
    static void ShowGauge(CanvasGroup gauge, ref Tween fade, bool isNeeded)
    {
        // A gauge needed again in the middle of its fade is back at once. One not needed keeps the
        // fade it has: starting another on each call would begin the one-second delay anew, and it
        // might never go.
        if (isNeeded)
        {
            fade.Stop();
            if (gauge.Alpha != 1)
                gauge.Alpha = GaugeAlpha;
        }
        else if (gauge.Alpha > 0 && !fade.Running)
            fade = gauge.FadeTo(0, GaugeFade).Delay(GaugeStay);
    }
}
