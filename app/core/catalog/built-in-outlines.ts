// Written by scripts/write-outlines.ts

export const builtInOutlines = {
  "python": {"units":[4,4,4,4,4],"lessonCount":20,"exercises":116},
  "web": {"units":[4,4,4,4],"lessonCount":16,"exercises":92},
  "git": {"units":[4,4,4],"lessonCount":12,"exercises":76},
  "security": {"units":[4,4,4],"lessonCount":12,"exercises":76},
  "ai": {"units":[4,4,4,4],"lessonCount":16,"exercises":92},
  "analytics": {"units":[4,4,4,4],"lessonCount":16,"exercises":92},
  "excel": {"units":[4,4,4],"lessonCount":12,"exercises":76},
  "design": {"units":[4,4,4,4],"lessonCount":16,"exercises":92},
  "marketing": {"units":[4,4,4,4],"lessonCount":16,"exercises":92},
  "smm": {"units":[4,4,4],"lessonCount":12,"exercises":76},
  "target": {"units":[4,4,4,4],"lessonCount":16,"exercises":92},
  "ads": {"units":[4,4,4,4],"lessonCount":16,"exercises":92},
  "logic": {"units":[4,4,4],"lessonCount":12,"exercises":76},
  "finance": {"units":[4,4,4],"lessonCount":12,"exercises":76},
  "kids": {"units":[4,4],"lessonCount":8,"exercises":48},
  "english-a2": {"units":[4,5],"lessonCount":9,"exercises":76},
  "english-b1": {"units":[4,5],"lessonCount":9,"exercises":75},
  "english-b2": {"units":[4,5],"lessonCount":9,"exercises":75},
  "sat-math": {"units":[4,4,4],"lessonCount":12,"exercises":76},
  "sat-rw": {"units":[4,4,4],"lessonCount":12,"exercises":76},
};
