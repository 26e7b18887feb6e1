namespace DriftPark;

partial class DriftParkControllerCar
{
    /// <summary>Seconds until a car that was still driving, or already sliding, stands in its space.</summary>
    const float DrivingRest = 0.025f, SlidingRest = 0.05f;

    const float Tilt = 20;

    /// <summary>The drive is over: by a crash, or in a space.</summary>
    public void CarOnCollison(bool collision)
    {
        if (collision)
        {
            Tweens.Stop(CarTrans);
            return;
        }
        (LastCarRb, LastCarTrans) = (CarRb, CarTrans);
        // The next one may be on the road by then.
        (Body body, Transform car) = (CarRb, CarTrans);
        this.NewDelay(LastCar.IsTweenEnd ? SlidingRest : DrivingRest, () => DelayKillCarT(body, car));
    }

    /// <summary>Stops the car for good, and lets it rock on its wheels.</summary>
    public void DelayKillCarT(Body body, Transform car)
    {
        Tweens.Stop(car);
        body.useGravity = false;
        body.isKinematic = true;
        carRotEuler = car.eulerAngles;
        car.position = new Vector3(car.position.x, CarEndHeight, car.position.z);
        car.TweenRotation(new Vector3(carRotEuler.x, carRotEuler.y, IsLeft ? Tilt : -Tilt), 0.2f).OnEnd(() =>
        {
            Vector3 tilted = car.eulerAngles;
            car.TweenRotation(new Vector3(tilted.x, tilted.y, 0), 0.15f).Ease(Ease.SineOut);
        });
    }

    /// <summary>The car rides on with what it stands on.</summary>
    public void InKacheKuang(Transform parent, float height)
    {
        LastCarTrans.SetParent(parent);
        CarEndHeight = height;
    }

    public void CameraShake() => carCamera.enabled = true;
    public void HideCurrentCarTrail() => CurrentCar.HideTrail();

    /// <summary>Kept for other builds of the game, like the next one: nothing here asks.</summary>
    public void SetCarEndH(float height) => CarEndHeight = height;
    public void DelayGameEnd() => DriftParkGameManager.Ins.GameEnd();
}
